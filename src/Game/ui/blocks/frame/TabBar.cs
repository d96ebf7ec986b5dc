namespace EmberWilds;

/// <summary>Tabs, each with a plain and a chosen look. They are numbered from 1.</summary>
public readonly record struct TabBar(IReadOnlyList<SceneObject> Plain, IReadOnlyList<SceneObject> Chosen)
{
    /// <summary>One for each tab, of which only the chosen tab's is shown.</summary>
    public IReadOnlyList<SceneObject>? Pages { get; init; }

    /// <summary>A tap on a tab calls with its number; the chosen tab takes no tap.</summary>
    public void Bind(Action<int> choose)
    {
        for (int i = 0; i < Plain.Count; i++)
        {
            int number = i + 1;
            Plain[i].OnClick(_ => choose(number));
        }
        MuteChosen();
    }

    /// <summary>Gives each tab its own handler, in order.</summary>
    public void Bind(params ReadOnlySpan<Action<SceneObject?>> handlers)
    {
        Plain.OnClick(handlers);
        MuteChosen();
    }

    public void Show(int number)
    {
        for (int i = 0; i < Plain.Count; i++)
        {
            bool isChosen = i + 1 == number;
            Plain[i].Active = !isChosen;
            Chosen[i].Active = isChosen;
            Pages?[i].Active = isChosen;
        }
    }

    /// <summary>Takes a tab out of its bar, or puts it back; the others close up.</summary>
    public void Offer(int number, bool isOffered) => Plain[number - 1].Parent!.Active = isOffered;

    private void MuteChosen()
    {
        foreach (var chosen in Chosen)
            chosen.Find<Button>()?.Touchable = false;
    }
}
