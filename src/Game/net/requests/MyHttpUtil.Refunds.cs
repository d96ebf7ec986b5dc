namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const string VoucherHelp =
        "珍贵的代币作用: 在游戏内充值时，可使用该代币替代支付，扣除对应金额数量的代币即可完成充值，无需再进行任何其它支付";

    /// <summary>
    /// Asks for the refund of what the player paid while the game was being tested. The server confirms it only
    /// once. If the answer is lost, the game still mails the refund at the next login.
    /// </summary>
    public static void getChargeGiftForBeta(int count)
    {
        SaveUtil.saveAskedRefund(count);
        Ask(
            "user.updateOrderRefundStatus",
            fields: null,
            _ => MailRefundAskedFor(),
            error => LogFailure("updateOrderRefundStatus  error =  ", error)
        );
    }

    /// <summary>Mails the vouchers of the refund that was asked for.</summary>
    public static void MailRefundAskedFor()
    {
        int count = SaveUtil.loadAskedRefund();
        if (count < 1)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveAskedRefund(0);
            SendMail(
                LangUtil.getStr("充值返还"),
                "由于您参与此前测试进行过充值，现将您上次的充值金额按照1:1.2比例（精英服1:1），以代币形式返还，请查收。\n\n"
                    + VoucherHelp,
                ItemKey.ChargeVoucher,
                count
            );
        });
        updateGoldLog(change: 0, "删档测试充值返还代币x" + Text(count));
    }

    private static void ReturnPayments(int paid) =>
        SendMail(
            "珍贵的代币！",
            "您刚刚下载了一份历史存档，由于上传该存档之后您有过充值记录，所以现将这部分充值金额以代币方式等值返还给您，请查收。\n\n"
                + VoucherHelp,
            ItemKey.ChargeVoucher,
            paid
        );
}
