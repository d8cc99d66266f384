/*
 * Uploads one frame's corners and indices, then walks the calls in order and draws each with the
 * page, view, blend, mask and clip it asks for. The constructor links the one program and records
 * the corner layout. Every frame starts with Begin, which puts the card and the fields that
 * remember its state on known values; after that the card is told only what differs from those
 * fields. A change of such state that bypasses them would leave later calls drawn with the wrong
 * settings.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>Sends a draw list to the graphics card. All calls belong to the thread that opened the window.</summary>
internal sealed unsafe class Renderer
{
    /// <summary>
    /// The rows of the view arrive as three pairs, so a point is multiplied just as Matrix3x2 would
    /// do it and lands in clip space, -1 to 1. With viewX (0.01, 0) and viewMove (-1, 0), an x of
    /// 100 gives 0, the middle.
    /// </summary>
    private const string VertexShader = """
        #version 330 core
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texturePlace;
        layout(location = 2) in vec4 tint;
        uniform vec2 viewX, viewY, viewMove;
        out vec2 at;
        out vec4 colour;
        void main()
        {
            at = texturePlace;
            colour = tint;
            gl_Position = vec4(place.x * viewX + place.y * viewY + viewMove, 0, 1);
        }
        """;

    /// <summary>
    /// A discarded pixel leaves no mark in the stencil either, so a mask takes the outline of the
    /// picture and not that of its triangles. With leastAlpha at 0 nothing is discarded.
    /// </summary>
    private const string FragmentShader = """
        #version 330 core
        in vec2 at;
        in vec4 colour;
        uniform sampler2D page;
        uniform float leastAlpha;
        out vec4 shown;
        void main()
        {
            shown = texture(page, at) * colour;
            if (shown.a < leastAlpha) discard;
        }
        """;

    private readonly GL _gl;
    private readonly Atlas _atlas;
    private readonly uint _program, _corners, _indices, _shape, _white;
    private readonly int _viewX, _viewY, _viewMove, _leastAlpha;
    private uint _page;
    private Matrix3x2 _view;
    private Blend _blend;
    private MaskStep _mask;
    private Rect? _clip;

    public Renderer(GL gl, Atlas atlas)
    {
        (_gl, _atlas) = (gl, atlas);
        _program = Link();
        _viewX = gl.GetUniformLocation(_program, "viewX");
        _viewY = gl.GetUniformLocation(_program, "viewY");
        _viewMove = gl.GetUniformLocation(_program, "viewMove");
        _leastAlpha = gl.GetUniformLocation(_program, "leastAlpha");

        _shape = gl.GenVertexArray();
        _corners = gl.GenBuffer();
        _indices = gl.GenBuffer();
        // The vertex array must be bound before the rest: it remembers the index buffer, and for
        // each attribute the corner buffer bound when its pointer is set.
        gl.BindVertexArray(_shape);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _corners);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        uint size = (uint)sizeof(Vertex);
        gl.VertexAttribPointer(0, 2, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, size, (void*)8);
        // Two pairs of floats fill the first 16 bytes. The tint's four bytes are normalised, so
        // 255 reaches the shader as 1.
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)16);
        for (uint i = 0; i < 3; i++)
            gl.EnableVertexAttribArray(i);

        // Plain colour is a picture of one white pixel: no second shader, no change between them.
        uint white = uint.MaxValue;
        _white = Textures.Create(gl, 1, 1, &white);
    }

    /// <summary>Draws everything into the bound target.</summary>
    /// <param name="ground">Opacity of the black on which it begins.</param>
    public void Draw(DrawList list, int width, int height, float ground = 1)
    {
        Begin(width, height, ground);
        Send(BufferTargetARB.ArrayBuffer, list.Vertices);
        Send(BufferTargetARB.ElementArrayBuffer, list.Indices);
        foreach (ref readonly DrawCall call in list.Calls)
        {
            // The clip goes first because clearing obeys the scissor: a wipe or a cleared mask
            // then touches only the call's own area.
            SetClip(call.Clip);
            if (call.Wipe is { } colour)
                Wipe(colour);
            // A call that clears the mask draws nothing, even if it has indices, and leaves the
            // remembered mask step as it was.
            if (call.Mask == MaskStep.Clear)
                _gl.Clear(ClearBufferMask.StencilBufferBit);
            else if (call.Indices > 0)
                Draw(call);
        }

        SetClip(null);
    }

    private void Begin(int width, int height, float ground)
    {
        _gl.Viewport(0, 0, (uint)width, (uint)height);
        _gl.UseProgram(_program);
        _gl.BindVertexArray(_shape);
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.Disable(EnableCap.ScissorTest);
        _gl.Enable(EnableCap.Blend);
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.ClearColor(0, 0, 0, ground);
        _gl.ClearStencil(0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.StencilBufferBit);

        // Uploads and photos in between changed the card's state, so nothing is taken for granted.
        (_page, _view, _clip) = (0, default, null);
        SetBlend(Blend.Normal);
        SetMask(MaskStep.None);
    }

    /// <summary>The old storage is given up first, or the card would wait until it has drawn the last frame.</summary>
    private void Send<T>(BufferTargetARB target, ReadOnlySpan<T> data) where T : unmanaged
    {
        nuint size = (nuint)(data.Length * sizeof(T));
        // The index buffer's binding belongs to the vertex array, so _shape has to be bound by
        // now; Begin sees to that.
        _gl.BindBuffer(target, target == BufferTargetARB.ArrayBuffer ? _corners : _indices);
        _gl.BufferData(target, size, null, BufferUsageARB.StreamDraw);
        fixed (T* from = data)
            _gl.BufferSubData(target, 0, size, from);
    }

    private void Draw(in DrawCall call)
    {
        uint page = call.Page < 0 ? _white : _atlas.Texture(call.Page);
        if (page != _page)
            _gl.BindTexture(TextureTarget.Texture2D, _page = page);
        if (call.View != _view)
            SetView(call.View);
        if (call.Blend != _blend)
            SetBlend(call.Blend);
        if (call.Mask != _mask)
            SetMask(call.Mask);
        // Indices have 16 bits and count from FirstVertex, so the whole list may hold more corners
        // than one call can reach. The offset is in bytes: a FirstIndex of 6 starts at byte 12.
        _gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)call.Indices, DrawElementsType.UnsignedShort,
            (void*)(call.FirstIndex * sizeof(ushort)), call.FirstVertex);
    }

    private void SetView(in Matrix3x2 view)
    {
        _view = view;
        _gl.Uniform2(_viewX, view.M11, view.M12);
        _gl.Uniform2(_viewY, view.M21, view.M22);
        _gl.Uniform2(_viewMove, view.M31, view.M32);
    }

    private void SetBlend(Blend blend)
    {
        _blend = blend;
        switch (blend)
        {
            case Blend.Add:
                _gl.BlendFunc(BlendingFactor.One, BlendingFactor.One);
                break;
            case Blend.Multiply:
                // Source times target, plus the target where the source is transparent: a source
                // of all zeros leaves the target unchanged, and so does opaque white.
                _gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.OneMinusSrcAlpha);
                break;
            case Blend.Screen:
                // Brightens without passing 1: 0.5 on 0.5 gives 0.5 + 0.5 * (1 - 0.5) = 0.75.
                _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcColor);
                break;
            default:
                // The source is not multiplied by its alpha here, so its colours must carry that
                // already.
                _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
                break;
        }
    }

    private void SetMask(MaskStep mask)
    {
        _mask = mask;
        bool writes = mask == MaskStep.Write;
        // While a mask is written, its shapes go to the stencil alone and stay invisible.
        _gl.ColorMask(!writes, !writes, !writes, !writes);
        _gl.Uniform1(_leastAlpha, writes ? 0.5f : 0);
        if (mask == MaskStep.None)
        {
            _gl.Disable(EnableCap.StencilTest);
            return;
        }

        _gl.Enable(EnableCap.StencilTest);
        _gl.StencilOp(StencilOp.Keep, StencilOp.Keep, writes ? StencilOp.Replace : StencilOp.Keep);
        // Writing puts 1 wherever a pixel survives the alpha test; Inside then draws only where a
        // 1 stands, and the remaining step only where none does.
        _gl.StencilFunc(writes ? StencilFunction.Always : mask == MaskStep.Inside ? StencilFunction.Equal : StencilFunction.Notequal, 1, 255);
    }

    private void SetClip(Rect? clip)
    {
        if (clip == _clip)
            return;

        _clip = clip;
        if (clip is not { } area)
        {
            _gl.Disable(EnableCap.ScissorTest);
            return;
        }

        int left = (int)MathF.Round(area.Min.X), bottom = (int)MathF.Round(area.Min.Y);
        _gl.Enable(EnableCap.ScissorTest);
        // Both edges are rounded and then subtracted, so neighbouring clips meet without gap or
        // overlap: 10.4 to 20.6 gives left 10 and width 11. A reversed area gets 0, as a negative
        // number would become a huge unsigned one.
        _gl.Scissor(left, bottom, (uint)Math.Max(0, (int)MathF.Round(area.Max.X) - left), (uint)Math.Max(0, (int)MathF.Round(area.Max.Y) - bottom));
    }

    private void Wipe(Color colour)
    {
        // With colour writing off the clear would do nothing. Going through SetMask also lets the
        // next call notice that its mask step must be set again.
        if (_mask == MaskStep.Write)
            SetMask(MaskStep.None);
        // Multiplied by alpha to suit the blending: red at half opacity becomes (0.5, 0, 0, 0.5).
        _gl.ClearColor(colour.R * colour.A, colour.G * colour.A, colour.B * colour.A, colour.A);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    private uint Link()
    {
        uint program = _gl.CreateProgram();
        foreach ((ShaderType type, string text) in new[] { (ShaderType.VertexShader, VertexShader), (ShaderType.FragmentShader, FragmentShader) })
        {
            uint shader = _gl.CreateShader(type);
            _gl.ShaderSource(shader, text);
            _gl.CompileShader(shader);
            _gl.AttachShader(program, shader);
        }

        _gl.LinkProgram(program);
        // A shader that failed to compile makes linking fail too, so this one check catches both.
        if (_gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException("The graphics card refuses the shader: " + _gl.GetProgramInfoLog(program));
        return program;
    }
}
