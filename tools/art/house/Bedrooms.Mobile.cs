using static Art.Pal;

namespace Art;

/// <summary>What hangs over a cot: an arm from its head, and the toy that swings from it.</summary>
public static partial class Bedrooms
{
    /// <summary>From the floor, in cells: over the head of a baby that sits.</summary>
    private const double ArmHeight = 3.9;

    private static IEnumerable<Piece> Mobile(Piece cot, Col wood, Col cloud)
    {
        yield return cot.Part("arm")
            .Bar((1, .1, 2.1), (1, .1, ArmHeight), .045, wood)
            .Bar((1, .1, ArmHeight), (1, 1.5, ArmHeight), .045, wood)
            .Ball(1, .1, ArmHeight, .08, Honey);

        Piece toy = cot.Part("toy");
        yield return toy.Sketch(1, 1.5, ArmHeight, $"""
            <path d="M0 0V34M-25 14V30M25 14V24" fill="none" stroke="{Bark}" stroke-width="1.6"/>
              <path d="M-27 14Q0 4 27 14" fill="none" stroke="{wood}" stroke-width="5" stroke-linecap="round"/>
              <path transform="translate(-25 39) scale(.46 -.46)" d="{Forms.Star}" fill="{Honey}"/>
              <path transform="translate(25 33) scale(.5 -.5)" d="{Forms.Heart}" fill="{Coral}"/>
              <path transform="translate(0 43) scale(.52 -.52)" d="{Forms.Cloud}" fill="{cloud}"/>
            """, 42, -56);
    }
}
