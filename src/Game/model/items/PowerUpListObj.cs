namespace EmberWilds;

/// <summary>The guide to growing stronger, in seven tabs.</summary>
public partial class PowerUpListObj
{
    public List<PowerUpObj> tab_1_list = [], tab_2_list = [], tab_3_list = [], tab_4_list = [], tab_5_list = [], tab_6_list = [], tab_7_list = [];
}
