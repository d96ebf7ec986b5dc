namespace EmberWilds;

/// <summary>Shows a move to a player who has done nothing for a while.</summary>
public sealed class Supporter : Component
{
    private const float HintSeconds = 5;

    public static Supporter sp = null!;
    public static ref Supporter Instance => ref sp;

    private float SP_DELAY = HintSeconds;
    private JewelObj[] AvaiableObj = [];

    protected override void Awake() => Instance = this;

    public void RefreshTime() => SP_DELAY = HintSeconds;

    protected override void Update()
    {
        if (!JewelController.Instance.TakesMoves || Registry.Account!.JewelGame.MovesLeft < 1)
            return;
        SP_DELAY -= Clock.Delta;
        if (SP_DELAY > 0)
            return;
        RefreshTime();
        PlaySuggestionAnim();
    }

    private void PlaySuggestionAnim()
    {
        StopSuggestionAnim();
        if (GribManager.Instance.Board.FindMove() is not var (jewel, with))
            return;
        AvaiableObj = [JewelSpawner.Instance[jewel], JewelSpawner.Instance[with]];
        foreach (var view in AvaiableObj)
            view.JewelSuggesttion();
    }

    public void StopSuggestionAnim()
    {
        foreach (var view in AvaiableObj)
            if (view.IsAlive && !view.IsDying)
                view.JewelStopSuggesttion();
        AvaiableObj = [];
    }
}
