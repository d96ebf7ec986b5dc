/*
 * Checks the card for sharing: how its corners become a rectangle of pixels, what the player sees
 * when saving fails, and the picture that a successful save writes. Tests that need the card reach
 * it through Open, which walks the way named share.text. Only the saving test gives its session a
 * Studio to draw with; the failing one runs without.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;
using SkiaSharp;

namespace EmberWilds.Tests;

public sealed class ShareTests
{
    private static V_Share_Sys_UI Open(Session session)
    {
        Ways.Find("share.text")!.Walk(session);
        return Registry.v_Share_Sys_UI;
    }

    [Fact]
    public void The_shared_picture_begins_and_ends_on_whole_pixels()
    {
        // Edges are rounded inwards. The left edge is the larger of 100.3 and 100.5, raised to
        // 101, and the right one drops from 600.9 to 600, which leaves a width of 499. Likewise
        // 300.2 becomes 301 and 900.7 becomes 900, a height of 599.
        var frame = ShareFrame.Of(
            topLeft: new(100.3f, 900.7f),
            topRight: new(600.9f, 900.7f),
            bottomLeft: new(100.5f, 300.2f)
        );
        Assert.Equivalent(
            new
            {
                X = 101,
                Y = 301,
                Width = 499,
                Height = 599,
            },
            frame
        );
        // The shift leads from the whole pixel back to the true corner: 100.5 - 101 and 300.2 -
        // 301 would give -0.5 and -0.8, so only the tolerance below decides what counts as equal.
        Assert.True((frame.Shift - new Vector2(-0.5f, -0.2f)).Length() < 0.001f);
        // Here y is counted from the top: 1000 - (301 + 599) = 100.
        Assert.Equal(new Vector2(101, 100), frame.OnScreen(screenHeight: 1000).Low);
    }

    [Fact]
    public void If_the_picture_cannot_be_saved_the_card_stays_open()
    {
        using var session = new Session(Account.Mid);
        var card = Open(session);
        session.Tap("no_share_btn");
        session.Tap("btn_wechat_share");
        session.Run(0.5f);
        Assert.Equal("图片保存失败", Registry.Hud.ToastText.Text);
        Assert.True(card.btn_close.ActiveInHierarchy);
        session.Back();
        Assert.False(Registry.Hud.IsAsideForWindow);

        session.Restart();
        Open(session);
        // The first tap on no_share_btn has survived the restart, so the second one undoes it
        session.Tap("no_share_btn");
        Assert.Equal(0, Registry.Account.shareCloseAll);
    }

    [PictureFact]
    public void The_card_is_saved_as_a_picture() => DrawingThread.Run(SaveCard);

    private static void SaveCard()
    {
        // Declared before the session, so it is disposed after it.
        using var studio = new Studio();
        using var session = new Session(new SessionSetup { Account = Account.Mid, Studio = studio });
        string seen = Path.Combine(AppContext.BaseDirectory, "share-window.png");
        session.TakePicture(seen);
        var card = Open(session);
        session.Tap("btn_qq_share");
        session.TakePicture(seen);
        session.Run(0.5f);
        Assert.False(card.main_share_ui.Active);
        Assert.Contains("onMobileSavedScreen2.png", Registry.Hud.ToastText.Text);
        // Decoding shows that the file is a readable picture, which the toast alone would not.
        using var picture = SKBitmap.Decode(card.photoPath);
        Assert.InRange(picture.Width, 820, 845);
        Assert.InRange(picture.Height, 455, 475);
    }
}
