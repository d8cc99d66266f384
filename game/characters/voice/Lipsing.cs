using System.Collections;

namespace Leaflock.Game;

/// <summary>Which shape the mouth has at which time of a spoken line.</summary>
public sealed class LipsingData
{
    public Metadata metadata = new();
    public List<MouthCue> mouthCues = [];
}

public sealed class Metadata
{
    public string soundFile = "";
    public double duration;
}

public sealed class MouthCue
{
    public double start;
    public double end;
    public string value = "";
}

/// <summary>The drawing of one shape of the mouth.</summary>
public sealed record LipsingPairParam(string value, Picture? sprite);

public sealed class LipsingPairs
{
    internal List<LipsingPairParam> _lipsingPairParams = [];

    public IReadOnlyList<LipsingPairParam> LipsingPairParam => _lipsingPairParams;

    public Picture? Get(string value) => _lipsingPairParams.Find(pair => pair.value == value)?.sprite;
}

/// <summary>Lets a drawn mouth speak, to try out new lines.</summary>
public sealed class TestLipsing : Component
{
    internal string _textAsset = "";
    internal LipsingPairs _lipsingPairs = null!;
    internal SoundClip? _audioClip;
    internal Sprite _spriteRenderer = null!;

    public void Parse() => Run(IeSpeak(Json.Read<LipsingData>(_textAsset)));

    private IEnumerator IeSpeak(LipsingData data)
    {
        if (data.mouthCues.Count == 0)
            yield break;

        if (_audioClip is not null)
            AudioController.PlaySound(_audioClip, StreamGroup.VOICE);
        int cue = 0;
        Show(data.mouthCues[cue], cue);
        for (float timer = 0; timer < data.metadata.duration; timer += Clock.Delta)
        {
            // One a frame: a mouth that lags looks better than one that skips.
            if (data.mouthCues[cue].end < timer && cue + 1 < data.mouthCues.Count)
                Show(data.mouthCues[++cue], cue);
            yield return null;
        }
    }

    private void Show(MouthCue cue, int index)
    {
        Log.Write($"{index} {cue.value}", this);
        _spriteRenderer.Picture = _lipsingPairs.Get(cue.value);
    }
}
