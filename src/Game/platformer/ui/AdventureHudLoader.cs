using EmberWilds.KorruEngine;

namespace EmberWilds;

/// <summary>Puts up the adventure's display for the length of a visit.</summary>
public sealed class AdventureHudLoader : Component
{
    protected override void Awake()
    {
        if (UILoadRoot.Instance is { } screens)
            GameLoadScene.Instance?.AddUIGameObject(screens.LoadUIView<AdventureHud>("UI/UI_AdventureHud").Object);
    }
}
