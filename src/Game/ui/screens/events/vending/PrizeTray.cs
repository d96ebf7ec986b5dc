/*
 * Brings up the prizes of a draw one after the other. Show clears the tray, opens a place for each
 * prize and schedules a BringUp for each, which fills the place, plays the motion and announces
 * the gain. The counter _draw ties these delayed calls to their draw, so a later Clear or Show
 * cancels those still waiting.
 */
namespace EmberWilds;

/// <summary>The tray with the prizes of the last draw.</summary>
public sealed class PrizeTray : Component
{
    private const int Places = 5;

    [Count(Places)]
    public Image[] frames,
        icons;

    [Count(Places)]
    public Label[] counts,
        names;

    public SceneObject invitation;

    /// <summary>
    /// A number that changes whenever the tray is cleared. Prizes of an earlier draw are then no longer added.
    /// </summary>
    private int _draw;

    public void Clear()
    {
        _draw++;
        invitation.Active = true;
        foreach (var frame in frames)
            frame.Object.Parent!.Active = false;
    }

    public void Show(IReadOnlyList<CollectObj> prizes)
    {
        Clear();
        invitation.Active = prizes.Count == 0;
        // The place opens at once, but its frame stays hidden until BringUp. There must be no more
        // prizes than the five places.
        for (int place = 0; place < prizes.Count; place++)
            (frames[place].Object.Parent!.Active, frames[place].Object.Active) = (true, false);
        // The delayed calls compare this copy with the field, which the next Clear raises.
        int draw = _draw;
        // The first prize waits one interval and the fifth waits five.
        foreach (var (place, prize) in prizes.Index())
            After(
                (place + 1) * VendingBody.SecondsApart,
                () =>
                {
                    if (draw == _draw)
                        BringUp(place, prize);
                },
                realTime: true
            );
    }

    private void BringUp(int place, CollectObj prize)
    {
        frames[place].Object.Active = true;
        ItemSlot.Show(frames[place], icons[place], counts[place], prize);
        ItemSlot.Name(names[place], prize);
        ItemSlot.PreviewOnTap(frames[place], prize);
        World.Interface.Motions.ShowGain(frames[place]);
        Announce.To(() => Registry.Hud?.showGetItemTxt(prize));
        if (prize.Record.rarity >= Rarity.Gold)
            Audio_Util.Play("drop_epic");
    }
}
