namespace EmberWilds;

/// <summary>Tells the player that the game already runs, and ends this second program.</summary>
public sealed class SecondGame : Component
{
    public const string Scene = "second_game";
    public const string RunsAlready = "游戏已经在运行，请回到已打开的游戏窗口";

    protected override void Start()
    {
        var screen = Object.Find<V_CheckResourceUpdate>()!;
        screen.loadLine.Active = screen.btnHelp.Object.Active = false;
        screen.ShowErrorInfo(RunsAlready, () => World.IsOver = true);
    }
}
