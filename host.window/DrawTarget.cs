/*
 * Draws pictures off screen and copies them back into memory. Bind makes a framebuffer current and
 * gives it a colour texture and stencil of the wanted size; the caller then draws, and Read
 * fetches the pixels, puts them in order and returns drawing to the window. The two calls belong
 * in pairs, since Read takes its size from the last Bind, and the picture must have that size.
 */
using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>A picture beside the window to draw into, with a mask of its own.</summary>
internal sealed unsafe class DrawTarget(GL gl)
{
    private uint _frame, _texture, _mask;
    private int _width, _height;

    public void Bind(int width, int height)
    {
        if (_frame == 0)
            _frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _frame);
        // The same size keeps its texture and mask, with whatever was last drawn in them. Only
        // another size makes both anew.
        if ((width, height) == (_width, _height))
            return;

        if (_texture != 0)
        {
            gl.DeleteTexture(_texture);
            gl.DeleteRenderbuffer(_mask);
        }

        (_width, _height) = (width, height);
        _texture = Textures.Create(gl, width, height, null);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _texture, 0);
        _mask = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, _mask);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, _mask);
    }

    /// <summary>Hands the pixels over and gives the window back its place.</summary>
    public void Read(PixelPicture into)
    {
        fixed (uint* to = into.Pixels)
            gl.ReadPixels(0, 0, (uint)_width, (uint)_height, PixelFormat.Rgba, PixelType.UnsignedByte, to);
        // Only after the pixels are read, for ReadPixels takes them from the framebuffer that is
        // bound.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);

        TurnOver(into);
        foreach (ref uint pixel in into.Pixels.AsSpan())
            pixel = Unmultiply(pixel);
        into.Apply();
    }

    /// <summary>The card's rows run from the bottom.</summary>
    private void TurnOver(PixelPicture picture)
    {
        Span<uint> kept = new uint[_width];
        // Half the rows are enough, as each step swaps a pair. Of 5 rows, 0 and 4 change places,
        // then 1 and 3; row 2 stays.
        for (int y = 0; y < _height / 2; y++)
        {
            Span<uint> upper = picture.Pixels.AsSpan(y * _width, _width), lower = picture.Pixels.AsSpan((_height - 1 - y) * _width, _width);
            upper.CopyTo(kept);
            lower.CopyTo(upper);
            kept.CopyTo(lower);
        }
    }

    private static uint Unmultiply(uint pixel)
    {
        uint alpha = pixel >> 24;
        // At 255 the division would change nothing, and at 0 it would divide by zero.
        if (alpha is 0 or 255)
            return pixel;

        // Red 64 at alpha 128 becomes 64 * 255 / 128 = 127. Red 130 would give 258, which without
        // the limit would spill into green's bits.
        uint red = Math.Min(255, (pixel & 255) * 255 / alpha), green = Math.Min(255, (pixel >> 8 & 255) * 255 / alpha), blue = Math.Min(255, (pixel >> 16 & 255) * 255 / alpha);
        return alpha << 24 | blue << 16 | green << 8 | red;
    }
}
