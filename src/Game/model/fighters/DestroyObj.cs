using System.Globalization;

namespace EmberWilds;

/// <summary>A prop that can be broken: its health, and what drops from it.</summary>
public partial class DestroyObj
{
    private const string DropsNothing = "my_drop_null";

    public GDEDestroyRootData baseData;

    public ref GDEDestroyRootData Record => ref baseData;

    public string data_key = "";

    public GDEBuffRootData? hasBuffBase;

    public int spawnMonsterRate;

    public SceneObject? myPb;

    /// <summary>What will drop from the prop; null until <see cref="genDropObj"/> has rolled it.</summary>
    public DropSerObj? dropSerObj;

    /// <summary>The health that is left, and the full health; both are -1 until the first hit.</summary>
    public long curHp = -1,
        maxHp = -1;

    /// <summary>
    /// The key in the drop table, and the extra drops as "key,count|…".
    /// Extra drops that begin with "null_other" replace the drops of the table.
    /// </summary>
    public string dropKey,
        speicalDropKey;

    /// <summary>The drop key can end with "|" and the chance that a monster comes out.</summary>
    public DestroyObj(string key, string dropKey, string specialDropKey)
    {
        Record =
            GdeRootUtil.getRootData<GDEDestroyRootData>(key)
            ?? throw new KeyNotFoundException("no breakable prop " + key);
        (this.dropKey, this.speicalDropKey) = (dropKey, specialDropKey);
        int bar = dropKey.IndexOf('|');
        if (bar < 1)
            return;
        this.dropKey = dropKey[..bar];
        if (!int.TryParse(dropKey.AsSpan(bar + 1), CultureInfo.InvariantCulture, out spawnMonsterRate))
            Log.Warn($"{key}: no chance of a monster in \"{dropKey}\"");
    }

    /// <summary>
    /// Sets the health of the prop at the first hit. It depends on the strongest weapon that the player carries.
    /// </summary>
    public void setHpNow()
    {
        if (curHp != -1)
            return;
        var player = Registry.Player;
        int best = 0;
        foreach (var weapon in player.Weapons.Slots)
            best = Math.Max(best, weapon?.Item.Attack ?? 0);
        int inHand = player.Weapons.InHand?.Item.Attack ?? 0;
        curHp = maxHp = RoundUp.Share(
            World.Current.Chance.Range(Record.hpStart, Record.hpEnd),
            player.Attack + best - inHand
        );
    }

    public void genDropObj()
    {
        dropSerObj = new DropSerObj(dropKey, Registry.Player.getCurDifficult(), speicalDropKey);
        if (speicalDropKey == DropsNothing)
            dropSerObj.Things.Clear();
    }
}
