namespace EmberWilds;

/// <summary>On a platform where purchases cost nothing, the text says so.</summary>
public sealed class PriceNote : Component
{
    protected override void Awake() => Object.Get<Label>().Text = VornSdk.Instance.PriceNote.Trim('\n');
}
