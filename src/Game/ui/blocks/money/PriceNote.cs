namespace EmberWilds;

/// <summary>Fills a label with the platform's note for players who want to buy.</summary>
public sealed class PriceNote : Component
{
    protected override void Awake() => Object.Get<Label>().Text = VornSdk.Instance.PriceNote.Trim('\n');
}
