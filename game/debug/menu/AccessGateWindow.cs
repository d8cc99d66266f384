/*
 * Builds a window with a secret digit field and two buttons, and calls OnSuccess once the right
 * code is entered. Submitting the field and pressing Enter both end in CheckValidPassword; Cancel
 * and LoadFirstScene end in CancelGate.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Asks for a code. A wrong one changes nothing, and nobody counts them.</summary>
public class AccessGateWindow : CanvasConstructor
{
    private readonly string? targetValue;
    private readonly string returnToSceneOnCancel;
    private readonly bool destroyWindowOnSuccses;
    private readonly InputField passwordInput;

    /// <param name="code">Without one it never opens.</param>
    public AccessGateWindow(string? code, Action<string>? onSuccess, string sceneOnCancel = "", bool destroyOnSuccess = true)
        : base("AccessGate", CreateSimpleCanvas().Owner)
    {
        targetValue = code;
        returnToSceneOnCancel = sceneOnCancel;
        destroyWindowOnSuccses = destroyOnSuccess;
        OnSuccess += onSuccess;

        // Takes the middle 60 percent of the width and 40 percent of the height.
        baseTran.AnchorMin = new Vector2(0.2f, 0.25f);
        baseTran.AnchorMax = new Vector2(0.8f, 0.65f);
        baseObject.Add(new Stack { Vertical = true, Spacing = 10, Expands = true, Fills = true });
        passwordInput = AddInputField(baseObject);
        passwordInput.OnlyDigits = passwordInput.IsSecret = true;
        passwordInput.OnSubmit += _ => CheckValidPassword();
        AddButton(baseObject, "Enter", CheckValidPassword);
        AddButton(baseObject, "Cancel", CancelGate);
    }

    /// <summary>Told the scene to go back to.</summary>
    public event Action<string>? OnSuccess;

    public void CheckValidPassword()
    {
        // A missing code is refused before the comparison, since an empty field would equal an
        // empty code.
        if (OnSuccess is null || string.IsNullOrEmpty(targetValue) || passwordInput.Text != targetValue)
            return;

        // Before the handler, which may build the next window.
        if (destroyWindowOnSuccses)
            DestroyWindow();
        OnSuccess(returnToSceneOnCancel);
    }

    public void CancelGate()
    {
        // With no scene to return to, the window just goes. Otherwise the scene is changed, and a
        // press during loading does nothing.
        if (returnToSceneOnCancel.Length == 0)
            DestroyWindow();
        else if (!SceneLoaderBase.IsLoadingLevel())
            HiddenInformation.GoBack(returnToSceneOnCancel);
    }

    public void LoadFirstScene() => CancelGate();

    /// <summary>With the canvas on which it was built.</summary>
    public void DestroyWindow() => baseObject.Parent!.Destroy();
}
