namespace EmberWilds;

/// <summary>A barrier that stops a player on foot, and tells him to take the car.</summary>
public class Msg_MustDrive : PlayerZone
{
    protected override void PlayerEnters()
    {
        if (Registry.IsDriving)
            Object.Active = false;
        else
            Registry.Hud.showAlertTxt(LangUtil.getStr("必须驾驶汽车前行"), seconds: 3);
    }
}
