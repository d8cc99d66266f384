using System.Text;

namespace Art;

/// <summary>Writes the pieces as SVG files, and one table with the measures that a scene needs to place them.</summary>
public static class PieceFiles
{
    public static void Write(IReadOnlyCollection<Piece> pieces, string folder)
    {
        Directory.CreateDirectory(folder);
        string[] twice = [.. pieces.GroupBy(p => p.Name).Where(g => g.Count() > 1).Select(g => g.Key)];
        if (twice.Length > 0)
            throw new InvalidOperationException("Two recipes write the same file: " + string.Join(", ", twice));

        foreach (Piece piece in pieces)
            File.WriteAllText(Path.Combine(folder, piece.Name + ".svg"), piece.Svg());

        File.WriteAllText(Path.Combine(folder, "pieces.json"), Table(pieces));
    }

    private static string Table(IEnumerable<Piece> pieces)
    {
        var text = new StringBuilder("{\n");
        text.AppendJoin(",\n", pieces.OrderBy(p => p.Name, StringComparer.Ordinal).Select(Line));
        return text.Append("\n}\n").ToString();
    }

    private static string Line(Piece piece)
    {
        var (x, y, width, height) = piece.Frame();
        return FormattableString.Invariant($$"""
              "{{piece.Name}}": { "pivot": [{{-x}}, {{-y}}], "size": [{{width}}, {{height}}], "cells": [{{piece.W}}, {{piece.D}}] }
            """);
    }
}
