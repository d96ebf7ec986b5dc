/*
 * Chooses the pet's animations and sounds. ReadIdleActions turns the weighted list into actionArr
 * and rateArr, which share their indexes, and genOneIdleAction draws from them whenever the pet
 * comes to rest. While a skill is being cast, requests to idle or move are ignored;
 * LeaveFinishedSkill then picks the next animation. Calls are started by the animation clips and
 * held back by the pet's look, by chance and by a pause.
 */
using System.Globalization;
using Kind = EmberWilds.Pet_All_Pb;

namespace EmberWilds;

public partial class V_Pet
{
    private const string Skill = "skill";

    private const string PlayfulFlight = "move_action1",
        PlainIdleAction = "idle,40";
    private const float PlayfulFlightPercent = 20,
        BirdCallPercent = 10,
        KnockPercent = 5,
        SecondsBetweenCalls = 11;

    /// <summary>What the pet may do instead of just standing, as "state,weight|state,weight". Chance chooses by the weights.</summary>
    public string action_set_str = "";
    public string[] actionArr = [];

    /// <summary>The running totals of the idle actions' weights.</summary>
    public int[] rateArr = [];

    /// <summary>True while the drone with the can of soda gets ready to throw its balls.</summary>
    public bool is_cast_skill_ing;

    private float _nextCall;

    /// <summary>
    /// The flag covers the time until the skill takes effect, and the animation test covers the
    /// rest of the clip.
    /// </summary>
    private bool IsCasting => is_cast_skill_ing || anim is { State: Skill, Progress: < 1 };
    /// <summary>
    /// The pattern takes in both kinds before &amp;&amp; applies, so a changed look rules out
    /// either bird.
    /// </summary>
    private bool IsBird => Kind is Kind.pet_9 or Kind.pet_10 && !HasOtherLook;
    private bool MayCall => !IsOnShow && !HasOtherLook;

    public string genOneIdleAction()
    {
        // The first running total that reaches the drawn number wins. With totals 40, 50 and 55, a
        // draw of 45 passes 40 and stops at 50, which is the second action.
        int drawn = Util.rndInt(0, rateArr[^1] + 1);
        for (int i = 0; i < rateArr.Length; i++)
        {
            if (rateArr[i] >= drawn)
                return actionArr[i];
        }
        return "";
    }

    public override void playIdleAnimForAi()
    {
        // An idle action that is already playing goes on; without this test, each call would draw
        // a new one and cut it short.
        if (!IsCasting && Array.IndexOf(actionArr, anim.State) < 0)
            Stand(genOneIdleAction());
    }

    public override void playMoveAnimForAi()
    {
        // A playful flight that has begun is kept, so repeated calls don't replace it with the
        // plain stride.
        if (IsCasting || anim.State == PlayfulFlight)
            return;
        if (IsBird && World.Chance.Percent(PlayfulFlightPercent))
            Stand(PlayfulFlight);
        else
            Stride(Move);
    }

    /// <summary>The pet's clips call this every few seconds.</summary>
    public void PetCall()
    {
        // Voice comes last because it may draw a chance for the birds. If it gives null, the pause
        // doesn't start, and the next call from the clip may try again.
        if (!MayCall || Clock.Now < _nextCall || Voice() is not { } voice)
            return;
        _nextCall = Clock.Now + SecondsBetweenCalls;
        Audio_Util.Play(voice, Object);
    }

    /// <summary>
    /// These second sounds neither wait for the pause of PetCall nor start it.
    /// </summary>
    public void PetCall2()
    {
        if (MayCall && Kind == Kind.pet_5)
            Audio_Util.Play("pet_kong_long_2", Object);
        else if (MayCall && Kind == Kind.pet_10 && World.Chance.Percent(KnockPercent))
            Audio_Util.Play("pet_zhuo_mu_niao_2", Object);
    }

    private string? Voice() =>
        Kind switch
        {
            Kind.pet_dog_1 or Kind.pet_dog_2 or Kind.pet_14 => "pet_dog_call",
            Kind.pet_cat_1 when Registry.Player.getCurMapId() != MapId.Shelter => "pet_cat_call",
            Kind.pet_4 => "pet_ke_ji",
            Kind.pet_5 => "pet_kong_long",
            Kind.pet_6 => "pet_lie_bao",
            Kind.pet_7 => "pet_xiong_mao",
            Kind.pet_8 => "pet_wu_gui",
            Kind.pet_9 when World.Chance.Percent(BirdCallPercent) => "pet_mao_tou_ying",
            Kind.pet_10 when World.Chance.Percent(BirdCallPercent) => "pet_zhuo_mu_niao",
            Kind.pet_11 => "pet_xiao_huan_xiong",
            Kind.pet_12 => "pet_jixie_kl_call",
            Kind.pet_13 or Kind.pet_15 => "pet_fox_call",
            Kind.pet_16 => "pet_jing_ling",
            Kind.pet_17 => "pet_fire_long",
            Kind.pet_19 or Kind.pet_20 => "wu_ren_ji",
            _ => null,
        };

    private void ReadIdleActions()
    {
        // The plain idle action comes first, so rateArr has at least one total even when
        // action_set_str is empty. With "sit,10|roll,5" added, the totals are 40, 50 and 55. An
        // entry without a whole number after its comma throws.
        string[] entries = $"{PlainIdleAction}|{action_set_str}".Split(
            '|',
            StringSplitOptions.RemoveEmptyEntries
        );
        actionArr = new string[entries.Length];
        rateArr = new int[entries.Length];
        int total = 0;
        for (int i = 0; i < entries.Length; i++)
        {
            string[] entry = entries[i].Split(',');
            total += int.Parse(entry[1], CultureInfo.InvariantCulture);
            (actionArr[i], rateArr[i]) = (entry[0], total);
        }
    }

    private void LeaveFinishedSkill()
    {
        // A finished skill clip stays the current state until something replaces it, so this is
        // checked each time the pet serves.
        if (anim.State != Skill || IsCasting)
            return;
        if (pathAgent.HasPath)
            playMoveAnimForAi();
        else
            playIdleAnimForAi();
    }
}
