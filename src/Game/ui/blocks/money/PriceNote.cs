namespace EmberWilds;

/// <summary>The text beside a price in yuan. On a platform where purchases cost nothing, it says so.</summary>
public sealed class PriceNote : Component
{
    protected override void Awake() => Object.Get<Label>().Text = VornSdk.Instance.PriceNote.Trim('\n');
}
