/*
 * Draws one row from its PowerUpObj and takes the player to the feature behind it. init stores the
 * object and calls updateInfo, which can be called again to redraw the row. Obstacle gives the
 * reason why the way is closed, or null, and steers both the look of the row and the click.
 */
namespace EmberWilds;

/// <summary>A row of the guide to growing stronger: one way to grow, and how far the player has come on it.</summary>
public class UI_PowerUpItem : Component
{
    private const string FollowerPicture = "Res_Texture/item/item_16001";

    public Image func_icon;
    public Label func_name,
        tip_1,
        tip_2,
        pro_txt,
        prop_tip;
    public SceneObject goBtn,
        goBtnAlertPoint,
        func_lock;
    public Bar pro;
    public PowerUpObj powerUpObj = null!;

    private bool IsLocked => Registry.Player.curLevel < powerUpObj.unlock_level;

    /// <summary>
    /// The row's own level comes first; only then is the first destination checked.
    /// </summary>
    private string? Obstacle =>
        IsLocked ? $"{powerUpObj.unlock_level}级解锁" : Util.ObstacleTo(powerUpObj.Record.jump_type_1);

    public void init(PowerUpObj powerUpObj)
    {
        this.powerUpObj = powerUpObj;
        goBtn.OnClick(clickGoBtn);
        updateInfo();
    }

    public void updateInfo()
    {
        var (way, row) = (powerUpObj, powerUpObj.Record);
        func_icon.Art =
            row.main_type == GuideArea.Followers ? FollowerPicture : ItemPictures.Icon(way.showItem);
        func_name.Text = row.name;
        func_lock.Active = IsLocked;
        string? obstacle = Obstacle;
        goBtn.Get<Button>().Refuses = obstacle != null;
        tip_1.Text = GuideTexts.Target(way);
        tip_2.Text = obstacle ?? GuideTexts.Rating(way);
        prop_tip.Text = obstacle != null ? "" : GuideTexts.Reward(way);
        tip_2.Tint = obstacle != null ? Colour.White : GuideTexts.RatingColour(way);
        // Must follow the line above, whose colour it makes paler.
        prop_tip.Tint = Calm(tip_2.Tint);

        // A finished way shows a full bar, whatever its real count.
        int reached = way.isMax ? way.pro_tar_count : way.pro_enough_count;
        pro_txt.Text = $"进度: {reached}/{way.pro_tar_count}";
        pro_txt.Tint = Calm(GuideTexts.TargetColour(way));
        // A target of 0 would otherwise divide by zero.
        pro.Value = (float)reached / Math.Max(1, way.pro_tar_count);
        goBtnAlertPoint.Active = Registry.Player.GrowthGuide.checkAlertOne(row.main_type, row.sub_type);
    }

    /// <summary>
    /// Makes a colour very pale, so that only the rating and the goal stand out in each row.
    /// </summary>
    private static Colour Calm(Colour colour) => Colour.Lerp(colour, Colour.White, 0.8f);

    public void clickGoBtn(SceneObject? btn)
    {
        if (Obstacle is { } reason)
        {
            Announce.Toast(reason, seconds: 1);
            return;
        }
        var row = powerUpObj.Record;
        // The second destination needs to exist and be open. It is then taken whenever the alert
        // point shows, and otherwise only on a draw of 0.
        bool goesSecondWay =
            row.jump_type_2 != 0
            && Util.ObstacleTo(row.jump_type_2) == null
            && (goBtnAlertPoint.Active || Util.rndInt(0, 2) == 0);
        Registry.Hud.GrowthGuideWindow.close_pwoer_up_btn_click();
        Util.GoToFeature(goesSecondWay ? row.jump_type_2 : row.jump_type_1, toWeakestThing: true);
    }
}
