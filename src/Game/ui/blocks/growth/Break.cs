/*
 * Draws the panels for an item's breakthrough and for the pieces paid for a star; taking the
 * materials and changing the item is left to the caller. Break joins the sides before and after,
 * the cost and the button. Offer shows them all, and Succeed leaves only the after side, which
 * slides to its new place beside the success sign. The same widgets serve both views, so Offer
 * also resets what Succeed has moved. StarCost works on its own.
 */
namespace EmberWilds;

/// <summary>
/// The widgets of an item as it is before or after a breakthrough, which lets the item reach higher levels.
/// </summary>
public readonly record struct BreakSide(
    Image Frame,
    Image Icon,
    Label Name,
    Label Cap,
    Label Bonus,
    UI_Loop_Anim Ring
)
{
    public void Show(CollectObj thing, int step, int cap, int ringRarity, string bonus)
    {
        ItemSlot.Show(Frame, Icon, thing);
        ItemSlot.Name(Name, thing, step);
        ItemSlot.Write(Cap, LangUtil.getStr("等级上限{0}级", $"{cap}"), ringRarity);
        ItemSlot.Ring(Ring, ringRarity);
        Bonus.Text = bonus;
    }
}

public readonly record struct BreakCost(Image Frame, Image Icon, Label Name, Label Amount)
{
    public static readonly Colour Enough = new(0, 1, 0),
        TooFew = new(1, 0, 0);

    public void Show(GDEItemRootData material, int need, int held)
    {
        ItemSlot.Show(Frame, Icon, material);
        ItemSlot.Write(Name, LangUtil.getStr("材料:{0}", LangUtil.getStr(material.name)), material.rarity);
        // The need comes first: 5 needed with 3 held reads "5/3" in red. Holding exactly the need
        // counts as enough.
        Amount.Text = $"{need}/{held}";
        Amount.Tint = held < need ? TooFew : Enough;
    }
}

public readonly record struct Break(
    BreakSide Before,
    BreakSide After,
    BreakCost Cost,
    SceneObject Key,
    SceneObject Success
)
{
    public static void ShowUnlock(Label label, int ringRarity) =>
        ItemSlot.Write(label, $"解锁{Util.ColourName(ringRarity)}光圈", ringRarity);

    public void Offer(Vector2 afterPlace)
    {
        // A slide begun by Succeed may still be running and would carry the frame away from the
        // place set below.
        After.Frame.World.Tweens.Kill(After.Frame.Object);
        After.Frame.Object.LocalPosition = afterPlace;
        After.Frame.SetRestingPlace(afterPlace);
        ShowOffer(isOffered: true);
    }

    public void Succeed(Vector2 afterPlace, Widget? burst = null)
    {
        const float SlideSeconds = 0.2f;
        var after = After.Frame;
        ShowOffer(isOffered: false);
        after.SetRestingPlace(afterPlace);
        // Starts from where the frame stands, usually the place given to Offer. Real time keeps
        // the slide going while the game's clock is stopped. The flash waits for its end, and
        // ShowGain gets the same 0.2 seconds as delay, so both come together.
        after
            .World.Tweens.MoveLocal(after.Object, afterPlace, SlideSeconds)
            .Ease(Ease.InQuad)
            .InRealTime()
            .Then(() => Cheer.Flash(after, burst));
        after.World.Interface.Motions.ShowGain(Success.Get<Widget>(), delay: SlideSeconds);
    }

    private void ShowOffer(bool isOffered)
    {
        // After.Frame isn't switched here, because it belongs to both views.
        Before.Frame.Object.Active = Cost.Frame.Object.Active = Key.Active = isOffered;
        Success.Active = !isOffered;
    }
}

/// <summary>The slots for the items that the player pays for another star on an item.</summary>
public readonly record struct StarCost(Image[] Frames, Image[] Icons, SceneObject[] PlusMarks)
{
    /// <param name="need">0 hides all slots.</param>
    /// <param name="chosen">Null leaves a slot empty.</param>
    public void Show(int need, int rarity, IReadOnlyList<CollectObj?> chosen)
    {
        // Icons and PlusMarks must be at least as long as Frames. With need 3 and one chosen
        // piece, slot 0 shows the piece, slots 1 and 2 show plus marks, and the rest are hidden.
        for (int i = 0; i < Frames.Length; i++)
        {
            Frames[i].Object.Active = i < need;
            // Gives null beyond the end of the list, so chosen may be shorter than the row of
            // slots.
            var piece = chosen.ElementAtOrDefault(i);
            PlusMarks[i].Active = piece == null;
            Icons[i].Art = piece == null ? "" : ItemPictures.Icon(piece);
            if (i < need)
                Frames[i].Art = ItemPictures.PlainFrame(rarity);
        }
    }
}
