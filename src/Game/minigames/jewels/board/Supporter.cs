namespace EmberWilds;

/// <summary>Shows a move to a player who has done nothing for a while.</summary>
public sealed class Supporter : Component
{
    private const float HintSeconds = 5;

    public static Supporter sp = null!;

    private float SP_DELAY = HintSeconds;
    private JewelObj[] AvaiableObj = [];

    protected override void Awake() => sp = this;

    public void RefreshTime() => SP_DELAY = HintSeconds;

    protected override void Update()
    {
        if (!JewelController.action.TakesMoves || Registry.sysObj!.JewelGame.MovesLeft < 1)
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
        if (GribManager.cell.Board.FindMove() is not var (jewel, with))
            return;
        AvaiableObj = [JewelSpawner.spawn[jewel], JewelSpawner.spawn[with]];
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
