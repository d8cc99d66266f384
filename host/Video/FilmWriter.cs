/*
 * Builds an AVI film in memory from JPEGs, which Add collects in showing order and Finish joins.
 * Piece wraps content with a name and length, so the file is built from the inside out, and Index
 * must repeat the sizes that Piece produces.
 */
using System.Text;

namespace Leaflock.Host;

/// <summary>Makes a silent film of pictures, as the game's own player and most others read it.</summary>
public sealed class FilmWriter(int width, int height, int picturesPerSecond)
{
    private const int HasIndex = 0x10, IsKey = 0x10;

    /// <summary>
    /// Holds the caller's arrays themselves, so they must stay unchanged until Finish.
    /// </summary>
    private readonly List<byte[]> _pictures = [];

    /// <param name="picture">A JPEG of the film's size.</param>
    public void Add(byte[] picture) => _pictures.Add(picture);

    public byte[] Finish()
    {
        // Needs at least one picture, as Max throws on an empty list. The header holds whole
        // microseconds per picture: 30 a second gives 33333.
        int largest = _pictures.Max(static picture => picture.Length), second = 1_000_000;
        byte[] header = Numbers(second / picturesPerSecond, largest * picturesPerSecond, 0, HasIndex, _pictures.Count, 0, 1, largest, width, height, 0, 0, 0, 0);
        byte[] stream = [.. "vidsMJPG"u8, .. Numbers(0, 0, 0, 1, picturesPerSecond, 0, _pictures.Count, largest, -1, 0, 0, width | height << 16)];
        // These are 40 bytes, and AviFile takes only 16 to 39 as a sound format.
        byte[] format = [.. Numbers(40, width, height, 1 | 24 << 16), .. "MJPG"u8, .. Numbers(width * height * 3, 0, 0, 0, 0)];
        return Piece("RIFF", "AVI ",
            Piece("LIST", "hdrl", Piece("avih", "", header), Piece("LIST", "strl", Piece("strh", "", stream), Piece("strf", "", format))),
            Piece("LIST", "movi", [.. _pictures.Select(static picture => Piece("00dc", "", picture))]),
            Piece("idx1", "", Index()));
    }

    private byte[] Index()
    {
        List<byte> index = [];
        int at = 4; // counted from the name of the list of pictures
        foreach (byte[] picture in _pictures)
        {
            index.AddRange([.. "00dc"u8, .. Numbers(IsKey, at, picture.Length)]);
            // Eight bytes of name and length, then the picture, padded to even: 101 bytes move 4
            // on to 114.
            at += 8 + picture.Length + (picture.Length & 1);
        }

        return [.. index];
    }

    private static byte[] Piece(string name, string kind, params byte[][] content)
    {
        // The padding byte is written but not counted here.
        int length = kind.Length + content.Sum(static part => part.Length);
        return [.. Encoding.ASCII.GetBytes(name), .. BitConverter.GetBytes(length), .. Encoding.ASCII.GetBytes(kind), .. content.SelectMany(static part => part), .. new byte[length & 1]];
    }

    private static byte[] Numbers(params int[] values) => [.. values.SelectMany(BitConverter.GetBytes)];
}
