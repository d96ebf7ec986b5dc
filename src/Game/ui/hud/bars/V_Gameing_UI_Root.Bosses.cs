using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The bars of a boss's health and shield
public partial class V_Gameing_UI_Root
{
    public SceneObject uiBossHp,
        uiBossBlock;
    public Bar uiBossHpPro,
        uiBossBlockPro;

    public void showBossHpBar()
    {
        uiBossHpPro.Value = 1;
        uiBossHp.Active = true;
    }

    public void hideBossHpBar()
    {
        uiBossHp.Active = false;
        hideBossBlockBar();
    }

    public void showBossBlockBar()
    {
        uiBossBlockPro.Value = 1;
        uiBossBlock.Active = true;
    }

    public void hideBossBlockBar() => uiBossBlock.Active = false;

    public void setBossHpProVal(float val) => uiBossHpPro.Value = val;

    public void setBossBlockProVal(float val) => uiBossBlockPro.Value = val;
}
