namespace EmberWilds;

/// <summary>A window of the survival mode. Questions and item cards open in front of such a window.</summary>
public abstract class SurvivalWindow : UIBase
{
    private const int Depth = 300;

    public override void ShowUI(object?[] arguments)
    {
        base.ShowUI(arguments);
        Panel.Depth = Depth;
    }
}
