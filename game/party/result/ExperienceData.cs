namespace Leaflock.Game;

/// <summary>What has been earned in all duels together, less what was paid out.</summary>
public sealed class ExperienceData
{
    public float experience;

    public ExperienceData() { }

    public ExperienceData(float experience) => this.experience = experience;
}
