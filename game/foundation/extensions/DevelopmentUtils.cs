namespace Leaflock.Game;

/// <summary>Values that differ in an authoring tool. The game itself is never one.</summary>
public static class DevelopmentUtils
{
    public static T GetVarEditorDevOrRelease<T>(T editorDevValue, T releaseValue) => releaseValue;

    public static T GetVarEditorOrElse<T>(T editorValue, T elseValue) => elseValue;
}
