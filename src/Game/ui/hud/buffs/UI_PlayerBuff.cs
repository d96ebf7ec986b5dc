/*
 * Shows one buff's picture and its remaining whole seconds; buffObj must be set before updateInfo
 * is called, because the picture comes from its record.
 */
namespace EmberWilds;

/// <summary>The icon of a buff on the head-up display, with its seconds.</summary>
public class UI_PlayerBuff : Component
{
    public BuffObj buffObj;
    public Image buff_icon;
    public Label leftTimeLabel;

    private int? _shownSeconds;

    public void updateInfo() => buff_icon.Art = PictureOf(buffObj.Record.imgId);

    public void updateTimeTxt(float leftTime)
    {
        // Rounds up, so 2.1 shows as 3s and the last fraction of a second still shows as 1s.
        int seconds = (int)MathF.Ceiling(leftTime);
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        leftTimeLabel.Text = $"{seconds}s";
    }

    [PictureName]
    private static string PictureOf([CheckedWith("Buff.imgId is_show_icon=1")] int imgId) =>
        $"Res_Texture/debuff/ui_debuff_{imgId}";
}
