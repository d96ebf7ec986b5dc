namespace EmberWilds;

/// <summary>The growth guide: seven tabs with what can be raised, how far it is, and what the next tier brings.</summary>
public partial class PowerUpListObj
{
    /// <summary>The entries of each tab, in the order in which they are shown: 1 stands for "power_up_1" and so on.</summary>
    public List<int> tab_1_arr = [1, 2, 3],
        tab_2_arr = [4, 6, 23],
        tab_3_arr = [7, 8],
        tab_4_arr = [9, 10],
        tab_5_arr = [18, 20, 19, 21, 22];

    /// <inheritdoc cref="tab_1_arr"/>
    public List<int> tab_6_arr = [11, 12],
        tab_7_arr = [14, 15];

    /// <summary>The entries for pets.</summary>
    public List<PowerUpObj> tab_1_list;

    /// <summary>The entries for gear and for followers.</summary>
    public List<PowerUpObj> tab_2_list;

    /// <summary>The entries for accessories and gems.</summary>
    public List<PowerUpObj> tab_3_list;

    /// <summary>The entries for body tools.</summary>
    public List<PowerUpObj> tab_4_list;

    /// <summary>The entries for the shelter.</summary>
    public List<PowerUpObj> tab_5_list;

    /// <summary>The entries for kits and cores.</summary>
    public List<PowerUpObj> tab_6_list;

    /// <summary>The entries for the mech and its wings.</summary>
    public List<PowerUpObj> tab_7_list;

    public PowerUpListObj()
    {
        if (Registry.IsCoreUpdateOut)
            tab_6_arr.Add(13);
        if (Registry.IsWingUpdateOut)
            tab_7_arr.AddRange([16, 17]);
        tab_1_list = tab_1_arr.ConvertAll(Entry);
        tab_2_list = tab_2_arr.ConvertAll(Entry);
        tab_3_list = tab_3_arr.ConvertAll(Entry);
        tab_4_list = tab_4_arr.ConvertAll(Entry);
        tab_5_list = tab_5_arr.ConvertAll(Entry);
        tab_6_list = tab_6_arr.ConvertAll(Entry);
        tab_7_list = tab_7_arr.ConvertAll(Entry);
    }

    private static PowerUpObj Entry(int row) =>
        new(
            GdeRootUtil.getRootData<GDEPowerUpRootData>("power_up_" + row)
                ?? throw new KeyNotFoundException("no guide entry power_up_" + row)
        );

    /// <summary>Call this only after the account was loaded.</summary>
    public void init()
    {
        foreach (
            var tab in (List<PowerUpObj>[])
                [tab_1_list, tab_2_list, tab_3_list, tab_4_list, tab_5_list, tab_6_list, tab_7_list]
        )
        {
            foreach (var entry in tab)
                entry.updatePro();
        }
    }

    /// <inheritdoc cref="init"/>
    public void MeasureAll() => init();
}
