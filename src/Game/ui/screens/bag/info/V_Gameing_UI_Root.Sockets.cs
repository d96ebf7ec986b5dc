namespace EmberWilds;

// The sockets on an item's card, and the marks on a worn item that show what lies in its sockets
public partial class V_Gameing_UI_Root
{
    /// <summary>Shows by a small mark which gem lies in the socket of a worn item.</summary>
    public void updateOneEqRock(Image sprite, CollectObj? rock) =>
        ShowSocketMark(sprite, rock, ItemPictures.GemMark);

    /// <summary>Shows by a small mark which accessory lies in the socket of a worn item.</summary>
    public void updateOneStone(Image sprite, CollectObj? stone) =>
        ShowSocketMark(sprite, stone, ItemPictures.StoneMark);

    /// <summary>Opens the list that fills the tapped gem socket.</summary>
    public void curBagItemRockClick1(SceneObject? btn) => OpenGemSocket(socketFromZero: 0);

    /// <inheritdoc cref="curBagItemRockClick1"/>
    public void curBagItemRockClick2(SceneObject? btn) => OpenGemSocket(socketFromZero: 1);

    /// <inheritdoc cref="curBagItemRockClick1"/>
    public void curBagItemRockClick3(SceneObject? btn) => OpenGemSocket(socketFromZero: 2);

    /// <summary>Marks this socket for gems, and no other, as the one that the list fills now.</summary>
    /// <param name="socket">From 0.</param>
    public void showCurRockChoose(int socket)
    {
        hideCurRockChoose();
        itemInfoRockChooseArr[socket].Active = true;
    }

    /// <summary>Takes the marks off all sockets for gems.</summary>
    public void hideCurRockChoose()
    {
        foreach (var mark in itemInfoRockChooseArr)
            mark.Active = false;
    }

    /// <summary>Opens the list that fills the tapped socket for accessories.</summary>
    public void curBagItemStoneClick(SceneObject? btn) => OpenStoneSocket(number: 1);

    /// <inheritdoc cref="curBagItemStoneClick"/>
    public void curBagItemStoneClick_2(SceneObject? btn) => OpenStoneSocket(number: 2);

    /// <summary>Marks the first socket for accessories as the one that the list fills now, and takes the mark off the second.</summary>
    public void showCurStoneChoose() => (curStoneChooseBg.Active, curStoneChooseBg_2.Active) = (true, false);

    /// <inheritdoc cref="showCurStoneChoose"/>
    public void MarkFirstStoneSocket() => showCurStoneChoose();

    /// <summary>Marks the second socket for accessories as the one that the list fills now, and takes the mark off the first.</summary>
    public void showCurStoneChoose_2() => (curStoneChooseBg.Active, curStoneChooseBg_2.Active) = (false, true);

    /// <inheritdoc cref="showCurStoneChoose_2"/>
    public void MarkSecondStoneSocket() => showCurStoneChoose_2();

    /// <summary>Takes the mark off the first socket for accessories.</summary>
    public void hideCurStoneChoose() => curStoneChooseBg.Active = false;

    /// <summary>Takes the mark off the second socket for accessories.</summary>
    public void hideCurStoneChoose_2() => curStoneChooseBg_2.Active = false;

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
        if (!EntryKey.Admits(Consts.GemsOpenAt))
            return;
        GemWindows.curBagItemRockClick(socketFromZero);
        showCurRockChoose(socketFromZero);
    }

    /// <param name="number">Number of the socket, from 1.</param>
    private void OpenStoneSocket(int number)
    {
        Registry.StoneSocketToFill = number;
        ShelterWindows.openStoneList(SocketCell.ForSocket);
    }
}
