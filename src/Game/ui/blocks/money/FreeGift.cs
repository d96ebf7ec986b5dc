namespace EmberWilds;

/// <summary>Lies on a key, or beside it, and is shown while that gives something away: then Enter takes it.</summary>
public sealed class FreeGift : Component
{
    private static readonly Key[] EnterKey = [Engine.Key.Enter];

    private Button? Key => field ??= Object.Parent!.FindBelow<Button>();

    /// <summary>For a key that does something else while nothing is free: it sells, leads elsewhere or only explains. Enter does none of that.</summary>
    public static void LetEnterTake(Button key, bool isFree) =>
        (key.CallsForEnter, key.Keys) = (isFree, isFree ? EnterKey : []);

    protected override void OnEnable() => Key?.CallsForEnter = true;

    protected override void OnDisable() => Key?.CallsForEnter = false;
}
