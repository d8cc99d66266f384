/*
 * Builds the hidden menu step by step, so that the work is spread over several frames. The
 * constructor only starts the routine; CreateGUI then makes the container, finds the extensions,
 * and adds the build facts, the controls and the blocks. A running height, counted from the top,
 * tells each step where to begin, and Grow stretches the scrolled content to it.
 * CreateMainContainer sets the areas that the later steps use, so it must come first.
 */
using System.Collections;
using System.Numerics;
using System.Text;

namespace Leaflock.Game;

public sealed partial class HiddenInformation
{
    /// <summary>
    /// What testers see behind the gate: facts about the build, and whatever the parts of the game add. It builds itself up
    /// in a few frames.
    /// </summary>
    public sealed partial class HiddenWindow : CanvasConstructor
    {
        private const float rightScrollOffset = 25;
        private const float singleControllLineHeight = 70;
        /// <summary>
        /// Both the font size and the height reckoned for one line of text.
        /// </summary>
        private const float TextSize = 30;

        private readonly string backToSceneName;
        private readonly float safeAreaTopOffset;
        private Area mainContentTran = null!;
        private ScrollList mainScrollRect = null!;
        private Area loadProgressRect = null!;
        private List<Extension> extensions = [];

        public HiddenWindow(string backToScene) : this(backToScene, CreateSimpleCanvas()) { }

        public HiddenWindow(string backToScene, Area parentCanvas) : base(SceneName, parentCanvas.Owner)
        {
            backToSceneName = backToScene;
            isOpened = true;
            // The safe area counts in screen pixels, the canvas in its own units: 100 on a screen
            // 2000 high become 50 in a canvas 1000 high.
            safeAreaTopOffset = parentCanvas.Bounds.Height * Device.SafeArea.Min.Y / Device.Screen.Y;
            CoroutineHandler.Start(IeWhileItIsThere(CreateGUI()));
        }

        public void OpenRateAppURL() => InAppReview.Launch(null);

        public void ToggleTestHelper(ChangeToggle toggle, bool on)
        {
            if (on)
                ServiceContainer.AddComponent<TestHelper>();
            else
                Stage.Current.Find<TestHelper>()?.Destroy();
        }

        public void CloseWindow()
        {
            // Leaves before the extensions are told, so that they don't hear of a closing that
            // doesn't take place.
            if (SceneLoaderBase.IsLoadingLevel())
                return;

            AttachExtensions(HiddenMenuExtension.OnClosed);
            GoBack(backToSceneName);
        }

        /// <summary>Its routine belongs to nothing that goes with the scene.</summary>
        private IEnumerator IeWhileItIsThere(IEnumerator steps)
        {
            // Checked before each step, because the steps add to objects that are gone once the
            // window is destroyed. The rest is then simply not built.
            while (baseObject.IsAlive() && steps.MoveNext())
                yield return steps.Current;
        }

        private IEnumerator CreateGUI()
        {
            // Lets the constructor finish before anything is built, even if the routine's first
            // step is run at once.
            yield return null;
            float height = safeAreaTopOffset + 5;
            CreateMainContainer();

            yield return null;
            // Before the build facts, which already ask the extensions for lines.
            FindExtensions();
            ShowProgress(0.4f);

            yield return null;
            height += CreateProjectInfoText(height);
            Grow(height, 0.5f);

            yield return null;
            height += CreateControllLines(height);
            Grow(height, 0.7f);

            yield return null;
            // Not added to the height as in the steps before, since the blocks return the total.
            Grow(CreateControllBlocks(height), 1);
            // The parent is the whole grey cover, not just the bar. ShowProgress must not be
            // called after this.
            loadProgressRect.Owner.Parent!.Destroy();
        }

        private void Grow(float height, float progress)
        {
            // Narrower than the view by the width of the scroll bar.
            mainContentTran.Size = new Vector2(-rightScrollOffset, height);
            ShowProgress(progress);
        }

        /// <summary>
        /// The bar starts at a tenth of the width and its right end moves to the share: 0.4 fills
        /// three tenths, and 1 reaches the edge.
        /// </summary>
        private void ShowProgress(float share) => loadProgressRect.AnchorMax = loadProgressRect.AnchorMax with { X = share };

        private void CreateMainContainer()
        {
            baseObject.Add(new Image { Tint = new Color(0, 0.208f, 0.208f) });
            mainContentTran = AddRectView(baseObject, 1000, out Area view);
            Rect safe = Device.SafeArea;
            // Only the sides are kept inside the safe area here. At the top the starting height
            // does it, so the content can still scroll up to the edge.
            view.AnchorMin = new Vector2(safe.Min.X / Device.Screen.X, 0);
            view.AnchorMax = new Vector2(safe.Max.X / Device.Screen.X, 1);
            view.Size = default;
            mainContentTran.Spot = new Vector2(-rightScrollOffset / 2, 0);
            // Before AddScrollBar, which hands it to the bar.
            mainScrollRect = view.Owner.Get<ScrollList>()!;
            AddScrollBar(view.Owner);
            AddLoadingBar(view.Owner);
        }

        private void AddScrollBar(SceneObject view)
        {
            SceneObject bar = AddObject("Scroll", view, new Vector4(1, 0, 1, 1), new Vector4(0, 0, rightScrollOffset, 0), 1);
            bar.Add(new Image { Tint = Color.White.Fade(0.7f) });
            AddObject("Handle", bar, out Area handle).Add(new Image { Tint = new Color(0.63f, 1, 0.63f), CatchesTouches = false });
            bar.Add(new ScrollBar { List = mainScrollRect, Handle = handle });
        }

        private void AddLoadingBar(SceneObject view)
        {
            SceneObject loading = AddObject("Loading", view, new Vector4(0, 0, 1, 1), default);
            loading.Add(new Image { Tint = new Color(0.6f, 0.6f, 0.6f, 0.7f) });
            AddObject("Progress", loading, out loadProgressRect, new Vector4(0.1f, 0.5f, 0.2f, 0.5f), new Vector4(0, 0, 0, singleControllLineHeight))
                .Add(new Image { Tint = new Color(0.3f, 1, 0.3f) });
        }

        private float CreateProjectInfoText(float heightSoFar)
        {
            StringBuilder info = new();
            DeviceState device = Device.State;
            info.AppendLine($"{device.Identifier}: <b>{device.Version}</b>");
            info.AppendLine($".NET: <b>{Environment.Version}</b> Prototype: <b>{ConstSettings.version}</b>");
            info.AppendLine($"Core: {device.Processors}x{device.ProcessorSpeed}hz {device.SystemName} RAM: {device.Memory} GPU: {device.GraphicsMemory}");
            // They write into the same builder, so their lines count towards the height below.
            AttachExtensions(HiddenMenuExtension.BuildInfo, info);

            // Line ends differ between systems, and the count below knows only one kind.
            // AppendLine leaves a break at the end; that one is taken off, or it would count as an
            // empty line.
            string text = info.ToString().ReplaceLineEndings("\n");
            text = text.EndsWith('\n') ? text[..^1] : text;
            // One line more than there are breaks: five lines have four and give 150.
            float height = (text.Count(static letter => letter == '\n') + 1) * TextSize;
            Label label = AddText(text, mainContentTran.Owner, height, heightSoFar);
            (label.FontSize, label.Vertical, label.Tint, label.Outline) = (TextSize, 1, Color.White, Color.Black);
            return height;
        }
    }
}
