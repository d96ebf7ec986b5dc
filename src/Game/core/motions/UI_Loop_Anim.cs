namespace EmberWilds;

/// <summary>Plays pictures one after the other, over and over.</summary>
public class UI_Loop_Anim : Component
{
    private const int ShineFrames = 19;
    private const string LightSword = "player_guang_jian(Clone)";

    /// <summary>Seconds until the pictures begin: the whole wait, and what is left of it.</summary>
    public float delayTime,
        delayTimeTip;
    public Image? mySprite;

    /// <summary>Lists of picture names, filled only by scripts.</summary>
    public List<string> m_SpriteDatas = [],
        m_SpriteDatas_2 = [],
        m_SpriteDatas_3 = [],
        m_SpriteDatas_4 = [];
    public List<string> cur_m_SpriteDatas = [];

    public int anim_kinds = 1;

    /// <summary>Seconds for which each picture is shown: the whole time, and what is left of it.</summary>
    public float skipTime = 0.08f,
        skipTimeTip;
    public int curIdx;

    /// <summary>Whether the pictures come from a folder with numbered files; false = from the lists.</summary>
    public bool isLoadRes;
    public string res_src = "";
    public int img_count;

    private string[] _numbered = [];
    private string _numberedFrom = "";

    protected override void Start()
    {
        mySprite ??= Object.Find<Image>();
        delayTimeTip = delayTime;
        genNextPlaySet();
    }

    public void genNextPlaySet() =>
        cur_m_SpriteDatas = Util.rndInt(0, anim_kinds) switch
        {
            0 => m_SpriteDatas,
            1 => m_SpriteDatas_2,
            2 => m_SpriteDatas_3,
            3 => m_SpriteDatas_4,
            _ => cur_m_SpriteDatas,
        };

    protected override void Update()
    {
        if (delayTimeTip >= 0)
        {
            delayTimeTip -= Clock.RealDelta;
            return;
        }
        if ((skipTimeTip -= Clock.RealDelta) > 0)
            return;
        skipTimeTip = skipTime;
        if (isLoadRes)
            ShowNumbered();
        else
            ShowListed();
    }

    /// <summary>Shows the next picture of the folder.</summary>
    private void ShowNumbered()
    {
        if (img_count == 0)
            return;
        if (curIdx >= img_count - 1)
            curIdx = 0;
        if (_numberedFrom != res_src || _numbered.Length != img_count)
            (_numberedFrom, _numbered) = (
                res_src,
                [.. Enumerable.Range(1, img_count).Select(n => $"{res_src}b_r_{n}")]
            );
        if (mySprite != null && World.Pictures.Find(_numbered[curIdx]) != null)
            mySprite.Art = _numbered[curIdx];
        curIdx++;
    }

    private void ShowListed()
    {
        if (curIdx >= cur_m_SpriteDatas.Count)
        {
            curIdx = 0;
            genNextPlaySet();
        }
        bool isSwing = curIdx is 11 or 32 or 38 or 46 or 52 or 55; // a script can show a light sword here, which hums at these pictures
        if (isSwing)
            playAudio();
        if (mySprite != null && curIdx < cur_m_SpriteDatas.Count)
            mySprite.Art = cur_m_SpriteDatas[curIdx];
        curIdx++;
    }

    public void playAudio()
    {
        if (Object.Name == LightSword)
            Audio_Util.Play("guang_jian");
    }

    public void updateResSrc(string src, int imgCount)
    {
        (res_src, img_count, isLoadRes) = (src, imgCount, true);
        Object.Active = true;
    }

    public void showShine(int rarity) => ShowShine(rarity, alsoBehind: true);

    public void ShowRedShine(bool alsoBehind = false) => showRed2Shine(alsoBehind);

    public void showRed2Shine(bool alsoBehind = false) => ShowShine(Rarity.Red, alsoBehind);

    private void ShowShine(int rarity, bool alsoBehind)
    {
        string folder = $"Res_Texture/ui/#break_rarity/{rarity}/";
        updateResSrc(folder + "up/", ShineFrames);
        var below = Object.Child("down") ?? Object.Child("ui_red_2_shine_down");
        if (alsoBehind)
            below?.Find<UI_Loop_Anim>()?.updateResSrc(folder + "down/", ShineFrames);
    }
}
