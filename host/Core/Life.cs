namespace Leaflock.Host;

/// <summary>Leads components through their hooks. A hook that throws is logged; the others go on.</summary>
internal static class Life
{
    // Hooks spawn and switch objects themselves, so each nested call takes a list of its own.
    private static readonly Stack<List<Component>> _spare = new();

    public static void Configure(SceneObject tree)
    {
        // What a hook adds to the bare tree is filled in like the rest.
        int children = ConfigureChildren(tree, 0);
        for (int i = 0; i < tree.Components.Count; i++)
        {
            Configure(tree.Components[i]);
            children = ConfigureChildren(tree, children);
        }
    }

    public static void Configure(Component component) => Call(component, static c => c.OnConfigure());

    public static void Switch(SceneObject tree, bool on)
    {
        List<Component> found = _spare.Count > 0 ? _spare.Pop() : [];
        Collect(tree, found, activeOnly: on);
        if (on)
            SwitchOn(found);
        else
            SwitchOff(found, tree);
        found.Clear();
        _spare.Push(found);
    }

    /// <summary>Tells a tree that it is about to be switched off or destroyed.</summary>
    public static void Announce(SceneObject tree)
    {
        if (tree.IsDestroyed || !tree.IsActive)
            return;

        List<Component> found = _spare.Count > 0 ? _spare.Pop() : [];
        Collect(tree, found, activeOnly: true);
        foreach (Component component in found)
            if (component.IsRunning)
                Call(component, tree, static (c, leaving) => c.OnLeaving(leaving));
        found.Clear();
        _spare.Push(found);
    }

    /// <summary>For a component that joins a living object: its siblings keep their turn.</summary>
    public static void Begin(Component component)
    {
        Create(component);
        Refresh(component);
    }

    /// <summary>Makes "is running" agree with the switches and calls the matching hook.</summary>
    public static void Refresh(Component component)
    {
        bool run = component.IsCreated && component.Enabled && !component.IsDestroyed && component.Owner.IsActive;
        if (run == component.IsRunning)
            return;

        component.IsRunning = run;
        if (run)
            component.Owner.Stage!.Enlist(component);
        Call(component, run ? static c => c.OnEnabled() : static c => c.OnDisabled());
    }

    public static void TellParentChanged(SceneObject tree)
    {
        if (!tree.IsActive)
            return;
        foreach (Component component in tree.GetAllBelow<Component>())
            if (component.IsCreated)
                Call(component, static c => c.OnParentChanged());
    }

    public static void Call(Component component, Action<Component> hook) => Call(component, hook, static (c, call) => call(c));

    public static void Call<T>(Component component, T told, Action<Component, T> hook)
    {
        try
        {
            hook(component, told);
        }
        catch (Exception error)
        {
            Log.Caught(error, $"{component.GetType().Name} of {(component.HasOwner ? component.Owner.Name : "-")}", component);
        }
    }

    /// <summary>The last two hooks. Children go first and the newest first, so a coin still finds its purse.</summary>
    public static void Bury(SceneObject tree)
    {
        for (int i = tree.Children.Count - 1; i >= 0; i--)
            Bury(tree.Children[i]);
        for (int i = tree.Components.Count - 1; i >= 0; i--)
            Bury(tree.Components[i]);
        tree.IsDestroyed = true;
    }

    public static void Bury(Component component)
    {
        component.IsRunning = false;
        if (component.IsCreated)
            Call(component, static c => c.OnDestroyed());
        component.IsCreated = false;
        component.IsDestroyed = true;
    }

    private static int ConfigureChildren(SceneObject tree, int from)
    {
        for (; from < tree.Children.Count; from++)
            Configure(tree.Children[from]);
        return from;
    }

    private static void SwitchOn(List<Component> found)
    {
        if (found.Exists(static c => c.CreationOrder != 0))
        {
            // Stable, unlike List.Sort: equals keep the order of the tree.
            Component[] sorted = [.. found.OrderBy(static c => c.CreationOrder)];
            found.Clear();
            found.AddRange(sorted);
        }

        // One creation order is created *and enabled* before the next begins: the bootstrap finds listeners listening.
        for (int start = 0, end; start < found.Count; start = end)
        {
            int order = found[start].CreationOrder;
            for (end = start; end < found.Count && found[end].CreationOrder == order; end++)
                Create(found[end]);
            for (int i = start; i < end; i++)
                Refresh(found[i]);
        }
    }

    private static void Create(Component component)
    {
        // An earlier hook may have switched the object off or destroyed it.
        if (component.IsCreated || component.IsDestroyed || !component.Owner.IsActive)
            return;

        component.IsCreated = true;
        Call(component, static c => c.OnInitialized());
    }

    private static void SwitchOff(List<Component> found, SceneObject tree)
    {
        tree.Stage?.Routines.StopBelow(tree);
        foreach (Component component in found)
        {
            if (!component.IsRunning)
                continue;
            component.IsRunning = false;
            Call(component, static c => c.OnDisabled());
        }
    }

    private static void Collect(SceneObject tree, List<Component> into, bool activeOnly)
    {
        foreach (Component component in tree.Components)
            into.Add(component);
        foreach (SceneObject child in tree.Children)
            if (!activeOnly || child.Active)
                Collect(child, into, activeOnly);
    }
}
