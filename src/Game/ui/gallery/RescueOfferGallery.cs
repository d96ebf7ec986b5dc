namespace EmberWilds;

/// <summary>Shows three kits that are bought with thanks points.</summary>
public sealed class RescueOfferGallery : Component
{
    public UI_YingJiuShopItem[] offers;

    protected override void Start()
    {
        if (Registry.Player == null)
            return;
        offers[0].init("kit1_0_4", price: 170);
        offers[1].init("kit2_0_5", price: 1020);
        offers[2].init("kit3_0_7", price: 4080);
    }
}
