/*
 * Schedules the talks numbered 8 to 11 and the one for the boss with two stages. Talks 8, 9 and 11
 * end in a call of Begin, talk 10 ends with the boss leaving, and talk 101 frees the player and
 * wakes the boss in steps of its own. The short versions keep a single line and bring the last
 * step forward, to 1 second or, in talk 10, to 3.
 */
namespace EmberWilds;

// The talks before the fights with the bosses from the eighth on
public partial class Map_Area_Boss_Service
{
    private void Opening8()
    {
        At(0.1f, () => Anim("idle"), TurnBoss);
        At(0.2f, LeadCamera, LiftDarkness);
        At(4.2f, () => Line("[87C3FF]我是这里的头！这里所有物资都是我的！[-]", seconds: 4));
        At(8.2f, () => Line("我不需要你的东西，我要知道幸存者去了哪里？", seconds: 4));
        At(12.2f, () => Line("[87C3FF]哼哼，这是机密，你不会知道的[-]", seconds: 5));
        At(17.2f, Begin);
    }

    private void ShortOpening8()
    {
        // The line is set for 4 seconds but Begin comes at 1, so the words run on past the start.
        At(0, () => Line("[87C3FF]这里所有物资都是我的！[-]", seconds: 4));
        At(0.5f, TurnBoss);
        At(1, Begin);
    }

    private void Opening9()
    {
        At(0.1f, () => Anim("idle"), TurnBoss);
        At(0.2f, LeadCamera, LiftDarkness);
        At(4.2f, () => Line("[87C3FF]监测到基地入侵者！[-]", seconds: 4));
        // Starts half a second before the previous line's time is up, which is 4.2 + 4 = 8.2.
        At(7.7f, () => Line("我来找人，并非入侵", seconds: 4));
        At(11.2f, () => Line("[87C3FF]军方执法程序启动，即刻清除入侵者！[-]", seconds: 5));
        At(15.2f, Begin);
    }

    private void ShortOpening9()
    {
        At(0, () => Line("[87C3FF]军方执法程序启动，即刻清除入侵者！[-]", seconds: 5));
        At(0.5f, TurnBoss);
        At(1, Begin);
    }

    /// <summary>
    /// No step calls Begin or enableBossAI, so this talk does not wake the boss; the player is
    /// simply set free near its end.
    /// </summary>
    private void Opening10()
    {
        At(0.2f, LeadCamera, LiftDarkness);
        At(4.2f, () => Line("[87C3FF]实验体都已被转移，抗体永远是属于我们的，哈哈[-]", seconds: 4));
        At(7.7f, () => Line("可恶，你们是什么人，把孩子还给我！", seconds: 4));
        At(11.2f, () => Line("[87C3FF]你的孩子会永远的被历史所铭记！你应该感激我们。[-]", seconds: 4));
        At(15.2f, () => Line("该死，你们对他做了什么", seconds: 3));
        At(18.2f, () => Line("[87C3FF]他会超越这个世界所有的生命体，并恩泽众生！[-]", seconds: 4));
        At(
            22.2f,
            () =>
                Line(
                    "[87C3FF]至于你的妻子，为了最终结晶，会暂时留她一条性命，只是你们永远不会再相见了[-]",
                    seconds: 4
                )
        );
        At(26.2f, () => Line("你放屁，我一定要找他们", seconds: 4));
        At(30.2f, () => Line("[87C3FF]你没那个能力，再见[-]", seconds: 7));
        // Leaving takes 5 seconds, so Vanish has to wait until 38.2. The player is free 2 seconds
        // before that.
        At(33.2f, () => Leave(seconds: 5));
        At(36.2f, FreePlayer, SayLastWords);
        At(38.2f, Vanish);
    }

    private void ShortOpening10()
    {
        At(0, () => Line("[87C3FF]实验体都已被转移，哈哈[-]", seconds: 4));
        // Leaving takes only 2 seconds here, hence Vanish at 3. A change to one number needs a
        // change to the other.
        At(1, () => Leave(seconds: 2), FreePlayer, SayLastWords);
        At(3, Vanish);
    }

    private void Opening11()
    {
        At(0.1f, () => Anim("idle"), TurnBoss, Shine);
        At(0.2f, LeadCamera, LiftDarkness);
        At(3.7f, () => Line("你们这些肮脏的生物，为了自己的利益竟然牺牲整个人类", seconds: 4));
        At(7.7f, () => Line("[87C3FF]人类又算得了什么？我们已经吞噬了无数个文明。[-]", seconds: 4));
        At(11.7f, () => Line("该死，现在就让你们彻底停止这一切！", seconds: 4));
        At(
            15.7f,
            () => Line("[87C3FF]你的确是个例外，不被我们制造的怪物所影响，反而变的超乎寻常[-]", seconds: 4)
        );
        At(
            19.7f,
            () => Line("[87C3FF]想活着的话，就乖乖做我们的试验品吧，哈哈哈，如同你的妻儿一样[-]", seconds: 4)
        );
        At(23.7f, () => Line("你做梦，我要将你们全部消灭！", seconds: 3));
        At(26.7f, Begin);
    }

    private void ShortOpening11()
    {
        At(0, () => Line("[87C3FF]人类又算得了什么？我们已经吞噬了无数个文明。[-]", seconds: 4));
        At(0.2f, TurnBoss, Shine);
        At(1, Begin);
    }

    /// <summary>
    /// PlayOpening uses this talk whether or not isSkipMovie is set. The player can move from the
    /// start, and the boss wakes 1 second later.
    /// </summary>
    private void Opening101()
    {
        At(0, FreePlayer, ShowHealthBar);
        At(1, enableBossAI, () => Line("[87C3FF]你真是一个烦人的蝗虫！我要消灭你！[-]", seconds: 4));
    }
}
