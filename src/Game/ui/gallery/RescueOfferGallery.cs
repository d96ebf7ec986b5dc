namespace EmberWilds;

/// <summary>Shows exchanges for thanks points: for a cheap kit, a kit of a medium price, and an expensive kit.</summary>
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
