/*
 * Fires the shots that the run's buffs can multiply. FireVolleys fixes the damage, template and
 * look once and schedules the volleys; each FireVolley then lays out its arrows from where the
 * player stands at that moment.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float FirstVolleySeconds = 0.01f,
        VolleySeconds = 0.1f;

    public List<Vector2> shootStartPosArr = [],
        shootDirArr = [];

    private static bool FiresVolleys =>
        IsInLimitOrArchery || (Registry.IsInRescue && WeaponFamily.IsCrossbow(FamilyInHand));

    private void FireVolleys()
    {
        var record = Registry.Player;
        var buffs = record.RunBuffs;
        // The cast comes before the division, so 50 of 100 health gives 0.5 and not 0.
        float factor = Volley.DamageFactor(buffs, (float)record.Health / record.maxHp, shootTarDis);
        var template = BulletInHand;
        var look = GunInHand.Look;
        for (int i = 0; i <= buffs.FurtherVolleys; i++)
        {
            // Copied for each volley, because the delayed lambda would otherwise see the loop
            // variable's final value. With FurtherVolleys at 1, the volleys come after 0.01 and
            // 0.11 seconds.
            bool isFirst = i == 0;
            After(FirstVolleySeconds + i * VolleySeconds, () => FireVolley(template, look, factor, isFirst));
        }
    }

    private void FireVolley(SceneObject template, GunLook look, float factor, bool isFirst)
    {
        Audio_Util.Play("shi_zi_gong_shoot");
        var start = V_Bullet.StartOf(Middle.Position, getShootPos());
        var target = start + WayOfShot(LastAim, start);
        Volley.Lay(Registry.Player.RunBuffs, start, target, shootStartPosArr, shootDirArr);
        for (int i = 0; i < shootStartPosArr.Count; i++)
        {
            var bullet = Launch(template, shootStartPosArr[i], shootDirArr[i], factor, look);
            bullet?.IsMainShot = isFirst && i == 0;
        }
    }
}
