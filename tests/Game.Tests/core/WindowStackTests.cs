/*
 * Checks how windows stack, close and hand control back, from the bare list in OpenWindows to real
 * message boxes, the server warning and the advert. OpenWindows keeps the order in which windows
 * opened, and CloseTop or the Escape key closes the newest. Message boxes use two layouts, First
 * and Second, and a box that does not replace the open one appears in the second, in front. The
 * callbacks write to _heard, so its order shows what ran and when.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class WindowStackTests : IDisposable
{
    /// <summary>
    /// The lowest and highest panel depth that a window may get, 585 numbers in all.
    /// </summary>
    private const int FirstDepth = 2511,
        LastDepth = 3095;
    private readonly TestGame _game = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Gives the box even when it is closed or has been reused. The manager must have created it
    /// before, or the cast result is null.
    /// </summary>
    private static PopUp_MessageBox_UI Box(UIInfoData info) =>
        (PopUp_MessageBox_UI)UIManager._instance!.GetUIBase(info.UIID)!;

    private static bool IsOpen(UIInfoData info) => UIManager.IsShowAndActive(info);

    private static readonly UIInfoData First = UIInfoData.MessageBoxUI,
        Second = UIInfoData.SecondMessageBox;

    [Fact]
    public void The_back_key_closes_the_newest_window()
    {
        // The callback takes its own name off the list, as a real window does when it closes. The
        // loop below relies on that to come to an end.
        void Open(string name) =>
            OpenWindows.Add(
                name,
                _ =>
                {
                    _heard.Add(name);
                    OpenWindows.Remove(name);
                }
            );
        Open("bag");
        Open("shop");
        Open("mail");
        // Adding a name again moves it to the top instead of listing it twice. With the mail gone,
        // the order is shop, bag, so the bag closes first.
        Open("bag");
        OpenWindows.Remove("mail");
        while (OpenWindows.CloseTop()) { }
        Assert.Equal(["bag", "shop"], _heard);
    }

    private sealed class Ranking(List<string> heard)
    {
        public void closeRankMain(SceneObject? btn)
        {
            heard.Add("ranking");
            OpenWindows.Remove(closeRankMain);
        }
    }

    private sealed class Blessing(List<string> heard)
    {
        public void closeRankMain(SceneObject? btn)
        {
            heard.Add("blessing");
            OpenWindows.Remove(closeRankMain);
        }
    }

    /// <summary>
    /// If the list told its entries apart by method name alone, the second window would count as a
    /// repeat of the first, as the second "bag" does above, and only one would be closed.
    /// </summary>
    [Fact]
    public void Two_windows_whose_methods_have_the_same_name_are_closed_one_by_one()
    {
        OpenWindows.Add(new Ranking(_heard).closeRankMain);
        OpenWindows.Add(new Blessing(_heard).closeRankMain);
        while (OpenWindows.CloseTop()) { }
        Assert.Equal(["blessing", "ranking"], _heard);
    }

    [Fact]
    public void A_newer_window_lies_in_front_and_closing_it_brings_back_the_older()
    {
        MessageBoxController.OpenOKBox(
            "one",
            title: "",
            onOk: null,
            okBtnMsg: "ok",
            replacesOpenBox: true,
            closesBesideIt: true
        );
        MessageBoxController.OpenOKBox(
            "two",
            title: "",
            onOk: null,
            okBtnMsg: "ok",
            replacesOpenBox: false,
            closesBesideIt: true
        );
        Assert.Equal((FirstDepth, FirstDepth + 1), (Box(First).Panel.Depth, Box(Second).Panel.Depth));
        _game.Run(0.1f);

        Action<UIBase> hear = window => _heard.Add(((PopUp_MessageBox_UI)window).ContextText.Text);
        // Registered only after both boxes are open, so that just the return of the older one is
        // heard. The dispatcher is static, so the handler is taken off again before the test ends.
        EventDispatcher.Register(UIBase.WindowActive, hear);
        _game.World.Input.Press(Key.Escape);
        _game.Run(0.1f);
        EventDispatcher.UnRegister(UIBase.WindowActive, hear);
        Assert.Equal((true, false), (IsOpen(First), IsOpen(Second)));
        Assert.Equal(["one"], _heard);

        // One box is left, so the first call closes it and the second finds nothing to close.
        Assert.True(OpenWindows.CloseTop());
        Assert.False(OpenWindows.CloseTop());
        Assert.Null(UIManager.CurrentOpenUI);
    }

    [Fact]
    public void Windows_get_new_depths_before_the_numbers_run_out()
    {
        MessageBoxController.OpenOKBox(
            "one",
            title: "",
            onOk: null,
            okBtnMsg: "ok",
            replacesOpenBox: true,
            closesBesideIt: true
        );
        // With the box above this makes 701 openings, more than there are depths, so numbers must
        // be given out anew. Even rounds replace the first box and odd ones open the second. The
        // last round, 699, is odd, which leaves the second box directly in front.
        for (int i = 0; i < 700; i++)
            MessageBoxController.OpenOKBox(
                "n",
                title: "",
                onOk: null,
                okBtnMsg: "ok",
                replacesOpenBox: i % 2 == 0,
                closesBesideIt: true
            );
        Assert.InRange(Box(First).Panel.Depth, FirstDepth, LastDepth);
        Assert.Equal(Box(First).Panel.Depth + 1, Box(Second).Panel.Depth);
    }

    [Fact]
    public void A_button_with_a_countdown_can_be_pressed_only_after_it()
    {
        const float countdown = 2.5f;
        MessageBoxController.OpenOKCancelCountDownEnableBox(
            "leave?",
            title: "",
            countdown,
            () => _heard.Add("ok"),
            onCancel: null,
            () => _heard.Add("over"),
            okBtnMsg: "go",
            cancelBtnMsg: "stay"
        );
        var box = Box(First);
        // Stops the game's time. The countdown has to go on all the same.
        _game.World.Clock.Scale = 0;
        Assert.Equal("go(2)s", box.OkBtnText.Text);
        // A press during the countdown does nothing: the box stays open and "ok" is not heard
        // until the later press.
        box.OnOKBtnClick();
        Assert.True(IsOpen(First));
        _game.Run(countdown + 0.7f);
        Assert.Equal("go", box.OkBtnText.Text);
        box.OnOKBtnClick();
        Assert.False(IsOpen(First));
        Assert.Equal(["over", "ok"], _heard);
    }

    /// <summary>
    /// The point 100 below the centre lies on the box, so a touch there never closes it. The point
    /// 300 to the side lies beside it and closes it only where that is allowed.
    /// </summary>
    [Theory]
    [InlineData(true, 0, -100, true)]
    [InlineData(true, 300, 0, false)]
    [InlineData(false, 300, 0, true)]
    public void A_touch_beside_the_box_closes_it_where_that_is_allowed(
        bool isAllowed,
        float x,
        float y,
        bool staysOpen
    )
    {
        MessageBoxController.OpenOKBox(
            "read this",
            title: "",
            onOk: null,
            okBtnMsg: "ok",
            replacesOpenBox: true,
            isAllowed
        );
        _game.Run(0.5f);
        // The points are given in units of the interface, while the input takes pixels.
        _game.World.Input.Touch(id: 0, _game.World.Interface.ToPixel(new(x, y)));
        _game.Run(0.1f);
        _game.World.Input.Lift(id: 0);
        _game.Run(0.1f);
        Assert.Equal(staysOpen, IsOpen(First));
    }

    [Fact]
    public void A_new_question_drops_the_actions_of_the_one_before()
    {
        V_Gameing_Message.Show(
            "leave the guild?",
            () => _heard.Add("left"),
            onCancel: null,
            okCaption: "leave"
        );
        // Closes the question without an answer, so its action is still waiting when the next one
        // is shown.
        Assert.True(OpenWindows.CloseTop());
        V_Gameing_Message.Show("signed in", onOk: null);
        var question = _game.World.Interface.Layouts.Owner<V_Gameing_Message>();
        // No caption was given this time, so the usual one must replace "leave".
        Assert.Equal("确定", question.lbl_btn_ok.Text);
        question.twiceOkBtnClick();
        Assert.Empty(_heard);

        // The action itself opens the next question. Closing the window after running the action
        // would hide the new one.
        V_Gameing_Message.Show("buy?", () => V_Gameing_Message.Show("sure?", onOk: null));
        question.twiceOkBtnClick();
        Assert.Equal((true, "sure?"), (question.mainPanel.Active, question.lbl_show_info.Text));
    }

    [Fact]
    public void Time_stands_still_while_the_server_cannot_be_reached()
    {
        PopUp_NetworkRequest_UI.ShowServerLost();
        Assert.Equal(
            (0f, true, true),
            (_game.World.Clock.Scale, Registry.IsServerUnreachable, _game.World.Sounds.Music.Paused)
        );
        // Closing the window alone must set time and music going again.
        UIManager.CloseUI(PopUp_NetworkRequest_UI.UIInfo());
        Assert.Equal((1f, false), (_game.World.Clock.Scale, _game.World.Sounds.Music.Paused));
    }

    [Fact]
    public void The_reward_for_an_advert_comes_after_ten_seconds()
    {
        var advert = _game.World.Interface.Layouts.Owner<UI_AD_SHOW_TMP>();
        advert.showAdNow(earned => _heard.Add($"{earned}"), movesHudAside: false);
        const float rewardedAfterSeconds = 10;
        // Half a second before the end the text still says one second, and the button stays
        // locked. The next 0.6 seconds carry the advert just past the ten.
        _game.Run(rewardedAfterSeconds - 0.5f);
        Assert.Equal((false, "施工中，剩余1秒…"), (advert.close_btn.Usable, advert.tip.Text));
        _game.Run(0.6f);
        Assert.Equal((true, "已完成，请关闭窗口"), (advert.close_btn.Usable, advert.tip.Text));
        advert.close_btn_click();
        Assert.Equal(["True"], _heard);
    }
}
