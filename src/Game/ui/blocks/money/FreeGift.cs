namespace EmberWilds;

/// <summary>
/// A mark on or beside a button, shown while that button gives something away. Enter presses the button then.
/// </summary>
public sealed class FreeGift : Component
{
    private static readonly Key[] EnterKey = [Engine.Key.Enter];

    private Button? Key => field ??= Object.Parent!.FindBelow<Button>();

    /// <summary>Lets Enter press a button only while it gives something away.</summary>
    public static void LetEnterTake(Button key, bool isFree) =>
        (key.CallsForEnter, key.Keys) = (isFree, isFree ? EnterKey : []);

    protected override void OnEnable() => Key?.CallsForEnter = true;

    protected override void OnDisable() => Key?.CallsForEnter = false;
}
