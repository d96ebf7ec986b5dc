namespace EmberWilds;

/// <summary>Tabs, each with a plain and a chosen look. They are numbered from 1.</summary>
public readonly record struct TabBar(IReadOnlyList<SceneObject> Plain, IReadOnlyList<SceneObject> Chosen)
{
    /// <summary>The page of each tab; only the chosen tab's page is shown.</summary>
    public IReadOnlyList<SceneObject>? Pages { get; init; }

    /// <summary>The list that all tabs share, where they have no pages.</summary>
    public Grid? List { get; init; }

    /// <summary>How many other tab bars lead to this one: see <see cref="Button.PageDepth"/>.</summary>
    public int PageDepth { get; init; }

    /// <summary>Whether a tap on the chosen tab asks for its content again. Use it where other players change what the tabs show.</summary>
    public bool AsksAgain { get; init; }

    /// <summary>Sets what a tap on a tab calls, with the tab's number. The chosen tab takes no tap.</summary>
    public void Bind(Action<int> choose)
    {
        for (int i = 0; i < Plain.Count; i++)
        {
            int number = i + 1;
            Plain[i]
                .OnClick(tab =>
                {
                    tab!.World.Interface.BlendChanges();
                    choose(number);
                });
            Equip(Plain[i]);
        }
        MuteChosen();
    }

    /// <summary>Gives each tab its own handler, in order.</summary>
    public void Bind(params ReadOnlySpan<Action<SceneObject?>> handlers)
    {
        Plain.OnClick(handlers);
        foreach (var tab in Plain)
            Equip(tab);
        if (AsksAgain)
            Chosen.OnClick(handlers);
        else
            MuteChosen();
    }

    /// <summary>
    /// Shows a tab as chosen, or none for 0.
    /// The new content slides in while the old one fades, so call this before the list changes.
    /// </summary>
    public void Show(int number)
    {
        bool turns = number > 0 && Chosen[number - 1] is { Active: false, Parent.ActiveInHierarchy: true };
        for (int i = 0; i < Plain.Count; i++)
        {
            bool isChosen = i + 1 == number;
            Plain[i].Active = !isChosen;
            Chosen[i].Active = isChosen;
            if (Pages?[i] is not { } page)
                continue;
            if (turns && !isChosen)
                page.World.Interface.FadeOut(page);
            page.Active = isChosen;
        }
        if (!turns)
            return;
        if (Pages?[number - 1].Find<Widget>() is { } newPage)
            newPage.World.Interface.Motions.SlideInContent(newPage);
        else
            List?.World.Interface.FadeToOtherRows(List);
    }

    /// <summary>Shows or hides a tab. The other tabs close the gap.</summary>
    public void Offer(int number, bool isOffered) => Plain[number - 1].Parent!.Active = isOffered;

    private void Equip(SceneObject tab)
    {
        tab.Find<Button>()?.Sound = "ui_tab";
        tab.Find<Button>()?.PageDepth = PageDepth;
        if (tab.Find<TabNews>() == null)
            tab.Add(new TabNews());
    }

    private void MuteChosen()
    {
        foreach (var chosen in Chosen)
            chosen.Find<Button>()?.Touchable = false;
    }
}
