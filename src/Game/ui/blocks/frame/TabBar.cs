namespace EmberWilds;

/// <summary>Tabs, each with a plain and a chosen look. They are numbered from 1.</summary>
public readonly record struct TabBar(IReadOnlyList<SceneObject> Plain, IReadOnlyList<SceneObject> Chosen)
{
    /// <summary>One for each tab; only the chosen tab's is shown.</summary>
    public IReadOnlyList<SceneObject>? Pages { get; init; }

    /// <summary>The list that all tabs share, where they have no pages.</summary>
    public Grid? List { get; init; }

    /// <summary>How many other bars have led to it: see <see cref="Button.PageDepth"/>.</summary>
    public int PageDepth { get; init; }

    /// <summary>Others change what the tabs show, so that a tap on the chosen one asks for it anew.</summary>
    public bool AsksAgain { get; init; }

    /// <summary>A tap on a tab calls with its number; the chosen tab takes no tap.</summary>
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
    /// When the player turns to another tab, its content slides in while the last one fades. To be called before the list changes. 0 chooses none.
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

    /// <summary>Takes a tab out of its bar, or puts it back; the others close up.</summary>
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
