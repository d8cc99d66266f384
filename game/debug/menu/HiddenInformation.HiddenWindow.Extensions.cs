/*
 * Finds the methods that other parts of the game add to the hidden menu, runs them and lays out
 * the controls. FindExtensions fills the sorted list from which Of picks those for one place, so
 * it has to run first. Marked methods go through TryAttach, which logs a failure and reports it,
 * so that one of them can't stop the window from being built. The counts of what succeeded become
 * the heights by which CreateGUI places what follows.
 */
using System.Numerics;
using System.Reflection;

namespace Leaflock.Game;

public sealed partial class HiddenInformation
{
    public sealed partial class HiddenWindow
    {
        private const int InWideRow = 7;
        private const int InNarrowRow = 4;

        private void FindExtensions()
        {
            extensions = [];
            foreach (Delegate method in HiddenMenuExtensions.All)
            {
                try
                {
                    // Throws for a method without the attribute. That one is logged and left out,
                    // and the rest are still added.
                    HiddenMenuExtensionAttribute mark = HiddenMenuExtensions.MarkOf(method);
                    extensions.Add(new Extension(mark.type, mark.priority, method));
                }
                catch (Exception error)
                {
                    Utils.LogException(error, "Hidden menu");
                }
            }

            // The sort is stable, so equal priorities keep the order of HiddenMenuExtensions.All,
            // and Of preserves it within each place.
            extensions = [.. extensions.OrderByDescending(static x => x.priority)];
        }

        /// <summary>How many ran without failure.</summary>
        private int AttachExtensions(HiddenMenuExtension type, params object[] arguments) =>
            Of(type).Count(extension => TryAttach(extension, out _, arguments));

        private IEnumerable<Extension> Of(HiddenMenuExtension type) => extensions.Where(x => x.type == type);

        private static bool TryAttach(Extension extension, out object? result, params object[] arguments)
        {
            result = null;
            try
            {
                // Arguments are matched to parameters only now, so a method with the wrong
                // signature throws here and counts as failed. A method that returns nothing leaves
                // result null.
                result = extension.method.DynamicInvoke(arguments);
                return true;
            }
            catch (Exception error)
            {
                MethodInfo method = extension.method.Method;
                // DynamicInvoke wraps what the method itself throws, so the inner exception is
                // logged; a mismatch of arguments comes unwrapped.
                Utils.LogException(error is TargetInvocationException { InnerException: { } thrown } ? thrown : error,
                    $"Hidden menu attach {extension.type} extension failed. Target: {method.DeclaringType?.FullName}.{method.Name}");
                return false;
            }
        }

        private float CreateControllLines(float heightSoFar)
        {
            Area column = AddVertical(mainContentTran.Owner);
            CreateOwnLine(column.Owner);
            // Operands run from left to right, which is also the order of the rows. Each listener
            // or line that succeeds counts as one row: the own line, 2 utility rows, 1 listener
            // and 3 lines make 7, and so a height of 490.
            int lines = 1 + CreateUtilityLines(column.Owner) + TellOthers(column.Owner) + AttachExtensions(HiddenMenuExtension.GUILine, column.Owner);

            float height = lines * singleControllLineHeight;
            // Hung from the top edge at full width, so the negative Spot moves it below what is
            // already there.
            column.Pivot = new Vector2(0, 1);
            column.AnchorMin = new Vector2(0, 1);
            column.AnchorMax = Vector2.One;
            column.Spot = new Vector2(0, -heightSoFar);
            column.Size = new Vector2(0, height);
            return height;
        }

        private void CreateOwnLine(SceneObject column)
        {
            SceneObject row = AddHorizontal(column).Owner;
            AddButton(row, "Rate app", OpenRateAppURL);
            AddToggle(row, "Test Helper", Stage.Current.Find<TestHelper>().IsAlive(), ToggleTestHelper);
            Button clear = AddButton(row, "Clear data", SavedGame.Clear);
            // Attached afterwards because the answer needs the button's own object, which
            // AddButton has only just returned.
            clear.OnClick += () => ButtonAnswer.Show(clear.Owner, "Cleared");
            AddButton(row, "Close", CloseWindow);
        }

        /// <summary>Rows that are as full as the screen allows. What failed leaves its place to the next.</summary>
        private int CreateUtilityLines(SceneObject column)
        {
            int rows = 0, free = 0;
            SceneObject row = column;
            foreach (Extension extension in Of(HiddenMenuExtension.Utility))
            {
                // Starts at zero, so a row is made only when there is a utility to put into it.
                // Ten that succeed on a narrow screen fill 4, 4 and 2 places: three rows.
                if (free == 0)
                {
                    row = AddHorizontal(column).Owner;
                    free = Device.Screen.X > Device.Screen.Y ? InWideRow : InNarrowRow;
                    rows++;
                }

                if (TryAttach(extension, out _, row))
                    free--;
            }

            return rows;
        }

        private static int TellOthers(SceneObject column)
        {
            int lines = 0;
            // Called one by one, because raising the event as a whole would end at the first
            // listener that throws.
            foreach (Delegate listener in onCreateGUI?.GetInvocationList() ?? [])
            {
                try
                {
                    ((Action<SceneObject>)listener)(column);
                    lines++;
                }
                catch (Exception error)
                {
                    Utils.LogException(error, "Hidden menu");
                }
            }

            return lines;
        }

        private float CreateControllBlocks(float height)
        {
            // A block gets the height so far and returns the new total, not what it added: given
            // 800 it may answer 950, and the next begins there. After a failure or another kind of
            // result the height stays.
            foreach (Extension block in Of(HiddenMenuExtension.GUIBlock))
                if (TryAttach(block, out object? higher, mainContentTran.Owner, height) && higher is float grown)
                    height = grown;
            return height;
        }

        /// <summary>A function of some part of the game that adds to the window.</summary>
        public sealed record Extension(HiddenMenuExtension type, int priority, Delegate method);
    }
}
