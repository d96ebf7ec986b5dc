namespace EmberWilds;

/// <summary>Tabs, numbered from 1, each with a plain and a chosen look.</summary>
public readonly record struct TabBar(IReadOnlyList<SceneObject> Plain, IReadOnlyList<SceneObject> Chosen)
{
    public IReadOnlyList<SceneObject>? Pages { get; init; }

    public Grid? List { get; init; }

    public int PageDepth { get; init; }

    /// <summary>Whether a tap on the chosen tab asks for its content again.</summary>
    public bool AsksAgain { get; init; }

    /// <summary>Calls the method when another tab is tapped.</summary>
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

    /// <summary>Shows a tab as the chosen one; 0 = none. Call this before the rows of <see cref="List"/> change, so that the old rows can fade.</summary>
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
