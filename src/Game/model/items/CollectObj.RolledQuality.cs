namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>
    /// Lets the player know the piece's quality. It is saved at once, so that a restart can't roll it again.
    /// </summary>
    public void Identify()
    {
        if (OrangeQuality == NotRolled)
            RollQuality();
        OrangeQuality = WhenIdentified(OrangeQuality);
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: IsImperfectOrange);
        Recompute();
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>Rolls the <see cref="OrangeQuality"/> of an orange piece.</summary>
    /// <param name="source">An <see cref="OrangeSource"/>.</param>
    public void RollQuality(int source = OrangeSource.Found) => genOrangeBadRate(source);

    public void genOrangeBadRate(int source = OrangeSource.Found)
    {
        const float middle = Consts.GoodOrangeFrom,
            least = 0.05f,
            most = 0.85f;
        float quality = source switch
        {
            OrangeSource.Found when Util.rndInt(0, 100) < 5 => PerfectUnidentified,
            OrangeSource.Found => Util.rndInt(0, 100) < 90
                ? -Util.rndFloat(least, middle)
                : -Util.rndFloat(middle, most),
            OrangeSource.FromBox => Util.rndInt(0, 100) < 50
                ? PerfectUnidentified
                : Util.rndFloat(middle, most),
            OrangeSource.FromOrangeBox => PerfectUnidentified,
            _ => OrangeQuality,
        };
        if (source is < OrangeSource.Found or > OrangeSource.FromOrangeBox)
            return;
        // The save keeps two decimals. With more, the item's values would change at the next start
        OrangeQuality = MathF.Round(quality, 2);
        if (!IsImperfectOrange)
            return;
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: true);
        Recompute();
    }
}
