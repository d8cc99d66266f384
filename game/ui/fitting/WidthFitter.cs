using System.Numerics;

namespace Leaflock.Game;

/// <summary>A picture that always reaches from one side of the view to the other.</summary>
public sealed class WidthFitter : Component
{
    internal Camera? mainCamera;
    internal float startScale;
    private Sprite? spriteRenderer;

    protected override void OnInitialized()
    {
        spriteRenderer = Owner.Get<Sprite>();
        startScale = Owner.LocalScale.X;
    }

    protected override void OnFrame() => FitToCameraWidth();

    public void InitCamera() => mainCamera = mainCamera.Alive() ?? Camera.Main;

    public void FitToCameraWidth()
    {
        InitCamera();
        if (mainCamera is null || !spriteRenderer.IsAlive())
            return;

        // Once it had no width, it could never grow again.
        float wide = mainCamera.View.Width, own = spriteRenderer.Bounds.Width;
        if (wide <= 0 || own <= 0)
            return;

        Owner.LocalScale = new Vector3(startScale * (wide / own));
        startScale = Owner.LocalScale.X;
    }
}
