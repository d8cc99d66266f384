using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class TextTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void The_font_knows_both_languages_and_its_widths()
    {
        Assert.All("Hello, Щёлкни! 0123456789", static letter => Assert.True(Font.Has(letter)));
        Assert.False(Font.Has('家'));
        Assert.True(Font.Advance('Ж') > Font.Advance('o') && Font.Advance('o') > Font.Advance('i'));
    }

    [Fact]
    public void A_text_wraps_shrinks_and_tells_when_it_still_does_not_fit()
    {
        Label label = Add(new Label { Text = "Mama waters the flowers", FontSize = 40 }, 340, 60);
        float line = 40 * Font.LineHeight;
        Assert.Equal((2 * line, true), (label.TextSize.Y, label.IsClipped));

        label.SmallestSize = 18;
        Assert.False(label.IsClipped);
        Assert.InRange(label.ShownSize, 18, 30);

        label.Text = "Incomprehensibilities";
        label.SmallestSize = 38;
        Assert.True(label.IsClipped);
    }

    [Fact]
    public void Marks_take_no_room_and_the_largest_letter_makes_the_line()
    {
        Label plain = Add(new Label { Text = "coins" }, 500, 100);
        Label marked = Add(new Label { Text = "<b>co</b><color=#ee6c5d>ins</color>" }, 500, 100);
        Assert.Equal(plain.TextSize, marked.TextSize);

        marked.Text = "a < b <size=56>!</size>\nc";
        Assert.Equal((56 + 28) * Font.LineHeight, marked.TextSize.Y, 0.01f);
        Assert.True(marked.TextSize.X > plain.TextSize.X);
    }

    [Fact]
    public void A_field_takes_typed_letters_until_enter()
    {
        InputField field = new() { OnlyDigits = true, MaxLength = 3 };
        string? submitted = null;
        field.OnSubmit += text => submitted = text;
        Add(new Label(), 200, 40).Owner.Add(field);
        field.Focus();
        _stage.Input.PutText("1a2");
        _stage.Frame(0);
        _stage.Input.PutText("345");
        _stage.Frame(0);
        _stage.Input.PutKey(Key.Back, down: true);
        _stage.Frame(0);
        _stage.Input.PutKey(Key.Enter, down: true);
        _stage.Frame(0);

        Assert.Equal(("12", false), (submitted, field.IsFocused));
    }

    private Label Add(Label label, float width, float height)
    {
        _stage.Scene.Children.Add(new SceneObject("Canvas")
        {
            Components = { new Canvas() },
            Children = { new SceneObject("Label") { Components = { Area.At(0.5f, 0.5f, 0, 0, width, height), label } } },
        });
        return label;
    }
}
