/*
 * Stretches the scaler along y instead of x, so the sparks climb with the value: 0.4 gives a
 * height of 0.4. ShowParticles and HideParticles switch _particles separately.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The same for a bar that fills upwards.</summary>
public sealed class UIProgressbarParticlesVertical : UIProgressbarParticle
{
    internal SceneObject _particles = null!;

    public void ShowParticles()
    {
        Log.Write("Show");
        _particles.Active = true;
    }

    public void HideParticles()
    {
        Log.Write("HIDE");
        _particles.Active = false;
    }

    protected override void UIProgressbar_OnValueChanged(float value) => Place(new Vector3(1, Math.Clamp(value, 0, 1), 0));
}
