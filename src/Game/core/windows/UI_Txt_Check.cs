namespace EmberWilds;

/// <summary>Replaces the word "advert" or "advert ticket" in a label, because one sales channel has other words for them.</summary>
public class UI_Txt_Check : Component
{
    public Label? myLabel;

    /// <summary>The word to replace: 1 = "advert", 2 = "advert ticket".</summary>
    public int type = 1;

    protected override void Start()
    {
        myLabel ??= Object.Find<Label>();
        if (myLabel == null)
            return;
        if (type == 1)
            myLabel.Text = myLabel.Text.Replace("广告", Consts.AdvertWord);
        if (type == 2)
            myLabel.Text = myLabel.Text.Replace("观影券", Consts.AdvertTicketName);
    }
}
