namespace Leaflock.Host;

/// <summary>A record that keeps its data in another form than its text has.</summary>
public interface ISaved
{
    /// <summary>Before its fields are written.</summary>
    void OnBeforeSerialize();

    /// <summary>After its fields were read.</summary>
    void OnAfterDeserialize();
}
