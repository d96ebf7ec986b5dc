namespace EmberWilds;

/// <summary>Lies on a key and is shown while that gives something away: then Enter takes it.</summary>
public sealed class FreeGift : Component
{
    private Button Key => field ??= Object.FindInParents<Button>()!;

    protected override void OnEnable() => Key.CallsForEnter = true;

    protected override void OnDisable() => Key.CallsForEnter = false;
}
