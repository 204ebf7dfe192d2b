using System.Security.Cryptography;
using System.Text;

namespace Lumora;

/// <summary>
/// Turns a text into enciphered Base64 and back. The format is fixed: UTF-8, AES-256 in ECB mode, PKCS7. Equal blocks
/// stay equal in it and a change is not noticed, so it hides a text from a glance and is no place for secrets.
/// </summary>
public static class DataEncryptDecrypt
{
    /// <summary>The environment variable that holds the key.</summary>
    public const string KeySetting = "LUMORA_CIPHER_KEY";

    const int KeyDigits = 32;

    public static string encryData(string toEncrypt)
    {
        using var cipher = Cipher();
        var blocks = cipher.EncryptEcb(Encoding.UTF8.GetBytes(toEncrypt), PaddingMode.PKCS7);
        return Convert.ToBase64String(blocks);
    }

    /// <summary>Throws when the text is no Base64, has no whole blocks, or ends in a wrong padding.</summary>
    public static string Decrypt(string toDecrypt)
    {
        using var cipher = Cipher();
        var blocks = Convert.FromBase64String(toDecrypt);
        if (blocks.Length == 0)
            throw new CryptographicException("An enciphered text has at least one block.");

        return Encoding.UTF8.GetString(cipher.DecryptEcb(blocks, PaddingMode.PKCS7));
    }

    static Aes Cipher()
    {
        var key = Environment.GetEnvironmentVariable(KeySetting) ?? "";
        if (key.Length != KeyDigits || !key.All(char.IsAsciiDigit))
        {
            throw new InvalidOperationException(
                $"The cipher needs a key: set the environment variable {KeySetting} to {KeyDigits} decimal digits."
            );
        }

        var cipher = Aes.Create();
        cipher.Key = Encoding.UTF8.GetBytes(key);
        return cipher;
    }
}
