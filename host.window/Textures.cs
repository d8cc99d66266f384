using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>Textures of premultiplied pixels, smooth when stretched, their edge repeated beyond it unless the whole picture is.</summary>
internal static unsafe class Textures
{
    /// <param name="pixels">None leaves it transparent.</param>
    /// <param name="rowLength">Pixels from one row to the next, when they are part of a larger picture.</param>
    public static uint Create(GL gl, int width, int height, void* pixels, bool repeats = false, int rowLength = 0)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, rowLength);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        TextureWrapMode wrap = repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)wrap);
        return texture;
    }

    public static void Write(GL gl, uint texture, int x, int y, int width, int height, void* pixels)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
    }
}
