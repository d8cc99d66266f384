/*
 * Plays the voice lines for finished cleaning, for the step on to furniture and for a fully
 * furnished room. The first two lists are walked in a fixed circle, each with its own index, and
 * every line goes out through Say on the voice group.
 */
namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>What Mama says when a room gets on.</summary>
public sealed class AudioHolder : Component
{
    internal string[] completedCleaning = ["qx_mt_mom-41", "qx_mt_mom-43"];
    internal string[] setFurnitures = ["qx_mt_mom-42", "qx_mt_mom-44"];
    internal string mom_40 = "qx_mt_mom-40";
    /// <summary>
    /// Position of the next line, not of the last one; it starts at 0 with each new component.
    /// </summary>
    internal int indexCompletedCleaning;
    internal int indexSetFurnitures;

    public static AudioHolder? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    public void PlayRandomVoice_CompletedCleaning() => PlayNext(completedCleaning, ref indexCompletedCleaning);

    public void PlayRandomVoice_SetFurnitures() => PlayNext(setFurnitures, ref indexSetFurnitures);

    public void PlayVoice_CompletedSetFurnitures() => Say(mom_40);

    /// <summary>One after another: the same line twice would sound like a machine.</summary>
    private static void PlayNext(string[] lines, ref int index)
    {
        Say(lines[index]);
        // Wraps at the end: with two lines the index runs 0, 1, 0. The list must not be empty.
        index = (index + 1) % lines.Length;
    }

    private static void Say(string line)
    {
        // The group is released before the new line is started in it.
        AudioController.Release(StreamGroup.VOICE);
        AudioController.PlaySound(line, StreamGroup.VOICE);
    }
}
