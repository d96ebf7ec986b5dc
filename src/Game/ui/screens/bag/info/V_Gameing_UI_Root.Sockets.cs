/*
 * Draws the gem and accessory sockets of the item card and answers clicks on them. Gem sockets are
 * counted from 0 and open through GemWindows, while accessory sockets are counted from 1 and pass
 * their number through Registry.StoneSocketToFill. The choose marks show which socket is being
 * filled: the gem marks form an array, and the two accessory marks are separate fields.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void updateOneEqRock(Image sprite, CollectObj? rock) =>
        ShowSocketMark(sprite, rock, ItemPictures.GemMark);

    public void updateOneStone(Image sprite, CollectObj? stone) =>
        ShowSocketMark(sprite, stone, ItemPictures.StoneMark);

    public void curBagItemRockClick1(SceneObject? btn) => OpenGemSocket(socketFromZero: 0);

    public void curBagItemRockClick2(SceneObject? btn) => OpenGemSocket(socketFromZero: 1);

    public void curBagItemRockClick3(SceneObject? btn) => OpenGemSocket(socketFromZero: 2);

    /// <param name="socket">From 0.</param>
    public void showCurRockChoose(int socket)
    {
        // Clearing the whole array first leaves exactly one mark lit, whichever socket was chosen
        // before.
        hideCurRockChoose();
        itemInfoRockChooseArr[socket].Active = true;
    }

    public void hideCurRockChoose()
    {
        foreach (var mark in itemInfoRockChooseArr)
            mark.Active = false;
    }

    public void curBagItemStoneClick(SceneObject? btn) => OpenStoneSocket(number: 1);

    public void curBagItemStoneClick_2(SceneObject? btn) => OpenStoneSocket(number: 2);

    /// <summary>
    /// Both marks are set together, so choosing one socket also clears the mark of the other. The
    /// hide methods below clear only their own mark.
    /// </summary>
    public void showCurStoneChoose() => (curStoneChooseBg.Active, curStoneChooseBg_2.Active) = (true, false);

    public void MarkFirstStoneSocket() => showCurStoneChoose();

    public void showCurStoneChoose_2() => (curStoneChooseBg.Active, curStoneChooseBg_2.Active) = (false, true);

    public void MarkSecondStoneSocket() => showCurStoneChoose_2();

    public void hideCurStoneChoose() => curStoneChooseBg.Active = false;

    public void hideCurStoneChoose_2() => curStoneChooseBg_2.Active = false;

    /// <summary>
    /// An empty socket hides the mark and returns before its art is touched. For a fitted item the
    /// rarity picks the picture, and the shine is handled only if the mark has that child with a
    /// UI_Loop_Anim.
    /// </summary>
    private static void ShowSocketMark(Image mark, CollectObj? fitted, Func<int, string> pictureOf)
    {
        const string Shine = "ui_red_2_shine_up";
        mark.Object.Active = fitted != null;
        if (fitted == null)
            return;
        mark.Art = pictureOf(fitted.Record.rarity);
        if (mark.Object.Child(Shine)?.Find<UI_Loop_Anim>() is { } shine)
            ItemSlot.Shine(shine, fitted);
    }

    private void OpenGemSocket(int socketFromZero)
    {
        // When the gate doesn't admit the player, neither the gem window nor the choose mark
        // changes.
        if (!EntryKey.Admits(Consts.GemsOpenAt))
            return;
        GemWindows.curBagItemRockClick(socketFromZero);
        showCurRockChoose(socketFromZero);
    }

    /// <param name="number">From 1.</param>
    private void OpenStoneSocket(int number)
    {
        // Stored before the list opens, because openStoneList is told only that it serves a
        // socket, not which one.
        Registry.StoneSocketToFill = number;
        ShelterWindows.openStoneList(SocketCell.ForSocket);
    }
}
