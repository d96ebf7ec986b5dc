namespace EmberWilds;

/// <summary>A text beside a price in yuan. It says that nobody is charged, where that is so.</summary>
public sealed class PriceNote : Component
{
    protected override void Awake() => Object.Get<Label>().Text = VornSdk.Instance.PriceNote.Trim('\n');
}
