/*
 * Loads the adventure's display and its talk box, and hands both to GameLoadScene; without a
 * UILoadRoot it does nothing.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

/// <summary>Shows the adventure's display until the player leaves the adventure.</summary>
public sealed class AdventureHudLoader : Component
{
    protected override void Awake()
    {
        if (UILoadRoot.Instance is not { } screens)
            return;
        Keep(screens.LoadUIView<AdventureHud>("UI/UI_AdventureHud"));
        Keep(screens.LoadUIView<TextBox>("UI/UI_AdventureTalk"));
    }

    private static void Keep(Component screen) => GameLoadScene.Instance?.AddUIGameObject(screen.Object);
}
