using System.Numerics;

namespace Leaflock.Game;

/// <summary>The garden behind every duel. Its colour tells whose turn it is.</summary>
public sealed class MiniGameBGService : MonoSingleton<MiniGameBGService>
{
    internal Sprite _bgGrey = null!;
    internal Sprite _bgPlayer1Red = null!;
    internal Sprite _bgPlayer2Blue = null!;

    /// <summary>Lies over the garden where a board needs a calm ground.</summary>
    internal Sprite _bgGreyPanel = null!;

    /// <param name="fast">It always changes at once.</param>
    public void SetBGStatus(BGStatus status, bool showGrayPanel = false, bool fast = false)
    {
        FastChangeStatus(status);
        _bgGreyPanel.Owner.Active = showGrayPanel;
    }

    public void FastChangeStatus(BGStatus status)
    {
        StopAll();
        HideAll();
        if (GetSpriteRendererByType(status) is { } shown)
            shown.Tint = Color.White;
    }

    public void HideAll()
    {
        foreach (Sprite ground in (ReadOnlySpan<Sprite>)[_bgGrey, _bgPlayer1Red, _bgPlayer2Blue])
            ground.Tint = Color.Clear;
    }

    public void SetCustomSize(float size) => Owner.LocalScale = new Vector3(size);

    public Sprite? GetSpriteRendererByType(BGStatus status) => status switch
    {
        BGStatus.neutral => _bgGrey,
        BGStatus.player1 => _bgPlayer1Red,
        BGStatus.player2 => _bgPlayer2Blue,
        _ => null,
    };

    protected override void OnAwake() => FastChangeStatus(BGStatus.neutral);
}
