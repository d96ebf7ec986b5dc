namespace EmberWilds;

/// <summary>A window of the survival mode.</summary>
public abstract class SurvivalWindow : UIBase
{
    private const int Depth = 300;

    public override void ShowUI(object?[] arguments)
    {
        base.ShowUI(arguments);
        Panel.Depth = Depth;
    }
}
