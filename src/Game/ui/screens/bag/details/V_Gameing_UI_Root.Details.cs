/*
 * Fills and sizes the window of detailed values for whoever the bag is dressing, the hero or a
 * follower. Opening it collects the lines from Attributes, writes them to the labels by index,
 * draws the figure and level, and then sets the height to suit the mech's lines.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float DetailsHeight = 422,
        DetailsHeightWithMech = 526,
        AlphaOfNothing = 0.4f;

    /// <summary>The window with all detailed values, such as bonuses and resistances.</summary>
    public SceneObject playerInfoMain;

    public SceneObject playerInfoOpenBtn,
        playerInfoCloseBtn,
        playerInfoMechLines;

    [Count(Attributes.Lines)]
    public Label[] player_more_info_txt_title_arr,
        player_more_info_txt_val_arr;
    public Image playerInfoBody;
    public Image[] playerInfoClothes;
    public Label playerInfoWho;

    private WindowDoor DetailsDoor => new(playerInfoMain, closePlayerInfoClick, Door.ClosesOnBackKey);

    public void openPlayerInfoClick(SceneObject? btn)
    {
        // When the door reports that it did not open, nothing is redrawn.
        if (!DetailsDoor.Open())
            return;
        var follower = Wearer.Follower;
        // The mech belongs to the hero, so a follower's window leaves it out whatever the player's
        // level is.
        bool hasMech =
            follower == null && Registry.IsMechUpdateOut && Registry.Player.curLevel >= Consts.MechOpensAt;
        // Bonuses from skins are added for the hero only; for a follower they stay at zero.
        var lines =
            follower != null
                ? Attributes.Of(follower)
                : Attributes.Of(Registry.Player, Registry.Account.Skins.GearFindBonuses);
        WriteDetails(hasMech ? [.. lines, .. Attributes.Of(Registry.Player.Mech)] : lines);

        var doll = new Doll(playerInfoBody, playerInfoClothes);
        if (follower != null)
            doll.Show(follower.Who);
        else
            doll.ShowPlayer();
        playerInfoWho.Text = ItemSlot.Level(follower?.curLevel ?? Registry.Player.curLevel);
        playerInfoMechLines.Active = hasMech;
        var window = playerInfoMain.Get<Widget>();
        // The height is set through a changed copy of the placement, and Arrange follows so that
        // it works with the new height.
        window.Place = window.Place! with { Height = hasMech ? DetailsHeightWithMech : DetailsHeight };
        window.Arrange();
    }

    public void closePlayerInfoClick(SceneObject? btn = null) => DetailsDoor.Close(btn);

    private void WireDetails()
    {
        playerInfoOpenBtn.OnClick(openPlayerInfoClick);
        playerInfoCloseBtn.OnClick(closePlayerInfoClick);
    }

    private void WriteDetails(AttributeLine[] lines)
    {
        // Without the mech only the first 32 labels are written. The other five keep their old
        // text, and playerInfoMechLines is switched off.
        for (int i = 0; i < lines.Length; i++)
        {
            bool isIdle = Wearer.Follower != null && lines[i].IsOfHero;
            player_more_info_txt_title_arr[i].Text = lines[i].Caption;
            player_more_info_txt_val_arr[i].Text = isIdle ? "-" : lines[i].Value;
            // A follower's experience rate of 0.2 shows as a faint dash, and a zero rate is faint
            // too. A heading has no rate, which doesn't equal zero, so it stays at full strength.
            player_more_info_txt_val_arr[i].Alpha = isIdle || lines[i].Rate == 0 ? AlphaOfNothing : 1;
        }
    }
}
