namespace EmberWilds;

/// <summary>A window of the survival mode. Questions and the cards of items open over it, as over the windows of the roots.</summary>
public abstract class SurvivalWindow : UIBase
{
    private const int Depth = 300;

    public override void ShowUI(object?[] arguments)
    {
        base.ShowUI(arguments);
        Panel.Depth = Depth;
    }
}
