/*
 * Shows a spot by changing the picture of one sprite: dirt stays opaque, while the clean picture
 * fades away within a second. Show is the first step of both, and IeClean puts particles and
 * pauses round SetClean. _gleam keeps the running fade so that the next change can end it.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A spot that is dirty, or gleams because it was just cleaned.</summary>
public sealed class CleaningSprite : Component
{
    private const float StepTime = 0.5f;
    private const float GleamTime = 1;

    internal Sprite _spriteRenderer = null!;
    internal Picture? _clean;
    internal Picture? _dirt;
    internal Particles? _particleSystem;
    internal CleaningSpriteTypeInRoom _cleaningSpriteType;
    private Tween? _gleam;

    public CleaningSpriteTypeInRoom type => _cleaningSpriteType;

    protected override void OnConfigure() => _spriteRenderer ??= Owner.Get<Sprite>()!;

    public void SetClean()
    {
        Show(_clean);
        _gleam = _spriteRenderer.FadeTo(0, GleamTime).Eased(Ease.QuadIn).CacheTween(this);
    }

    public void SetDirt() => Show(_dirt);

    public void SetCleanAnimated(Action? onComplete, Particles? particle) => Run(IeClean(onComplete, particle));

    private void Show(Picture? picture)
    {
        // A fade still running would pull down the alpha set below, and dirt put back during the
        // gleam would vanish.
        _gleam.KillIfValid();
        _spriteRenderer.Picture = picture;
        _spriteRenderer.Tint = _spriteRenderer.Tint with { A = 1 };
    }

    /// <summary>
    /// Effect at 0 s, clean picture and second effect at 0.5 s, onComplete at 1 s; the fade then
    /// still has half a second to go.
    /// </summary>
    private IEnumerator IeClean(Action? onComplete, Particles? particle)
    {
        _particleSystem?.Play();
        yield return Wait.Seconds(StepTime);

        SetClean();
        if (_particleSystem is not null)
        {
            _particleSystem.Play();
        }
        else if (particle.IsAlive())
        {
            // The holder lends the same particles to all its spots, so they are moved here before
            // they play.
            particle.Owner.Position = Owner.Position;
            particle.Play();
        }

        yield return Wait.Seconds(StepTime);
        onComplete?.Invoke();
    }
}
